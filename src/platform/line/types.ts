export interface LineAddress {
  currentIP: string;
  currentPort: string | number;
  /** Base address on the line: scheme, IP, port and a closing "/". */
  currentPreUrl: string;
}

export interface LineSources {
  /** Hosts that hold the list of lines, or the full addresses of lists; primary first. */
  hosts: string[];
  /** Queries to a public HTTPDNS service, each "server/account/host name". */
  httpDns: string[];
}
