/**
 * What an operator sets when building (`.env.example` explains each). The values are written out in full
 * because the bundler replaces exactly these expressions.
 */
export const settings = {
  /** The app's version and build, for browsers: a phone tells which it has installed. */
  appVersion: text(process.env.EXPO_PUBLIC_APP_VERSION, '1.0.0'),
  appBuild: text(process.env.EXPO_PUBLIC_APP_BUILD, '1'),
  /** Hosts that hold the list of server lines, primary first. For phones, as are the next two. */
  lineListHosts: list(process.env.EXPO_PUBLIC_LINE_LIST_HOSTS),
  /** The pair asked instead, if there is one, when the site lies in the data centre "T". */
  lineListHostsT: list(process.env.EXPO_PUBLIC_LINE_LIST_HOSTS_T),
  /** Queries to a public HTTPDNS service, each "server/account/host name". */
  httpDns: list(process.env.EXPO_PUBLIC_HTTPDNS),
  /** Answers the device's public address as plain text; support staff ask for it. */
  publicIpUrl: text(process.env.EXPO_PUBLIC_PUBLIC_IP_URL),
  /** Answers the place of that address as a script, `var … = {"cname": "…"};`. */
  placeOfIpUrl: text(process.env.EXPO_PUBLIC_PLACE_OF_IP_URL),
  /** The line of debug mode: an address and the site's domain there. */
  debugLineIp: text(process.env.EXPO_PUBLIC_DEBUG_LINE_IP, '127.0.0.1'),
  debugLineHost: text(process.env.EXPO_PUBLIC_DEBUG_LINE_HOST, 'localhost'),
  /** Encrypts what the device remembers. Another value makes the remembered passwords unreadable. */
  cipherPassphrase: text(process.env.EXPO_PUBLIC_CIPHER_PASSPHRASE),
  /** Signs the host name for requests to a bare address, when the site's gateway asks for it. */
  hostSignKey: text(process.env.EXPO_PUBLIC_HOST_SIGN_KEY),
  /** The site configuration as JSON, for phone builds without the operator's own shell. */
  siteConfig: text(process.env.EXPO_PUBLIC_SITE_CONFIG),
  /** The operator's licence statement: authority, number, company and address, for members who read Chinese. */
  licenceZh: text(process.env.EXPO_PUBLIC_LICENCE_ZH),
  licenceEn: text(process.env.EXPO_PUBLIC_LICENCE_EN),
  /** The licensing authority's own page about this operator, with the operator's identifier in its query. */
  licenceCheckUrl: text(process.env.EXPO_PUBLIC_LICENCE_CHECK_URL),
};

/** The bundler leaves the type of a setting open. */
function text(value: string | undefined, otherwise = ''): string {
  return value ?? otherwise;
}

function list(value: string | undefined): string[] {
  return text(value)
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);
}
