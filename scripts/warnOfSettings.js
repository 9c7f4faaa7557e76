const PHONES = ['android', 'ios'];
const isSet = (name) => Boolean(process.env[name]?.trim());

/** Whether an app without the operator's own shell, which brings a site of its own, has one to start with. */
function hasSite() {
  try {
    const { code, s, isLocalhost } = JSON.parse(process.env.EXPO_PUBLIC_SITE_CONFIG);
    return isLocalhost === 'true' || Boolean(code && s);
  } catch {
    return false;
  }
}

const WANTED = {
  EXPO_PUBLIC_LINE_LIST_HOSTS: {
    platforms: PHONES,
    // Those of one data centre serve its sites.
    isThere: (name) => isSet(name) || isSet(`${name}_T`),
    loss: 'the phone app will find no line to its site',
  },
  EXPO_PUBLIC_SITE_CONFIG: {
    platforms: PHONES,
    isThere: hasSite,
    loss: 'as JSON with "code" and "s" it names the site, and without a shell that does the phone app will not start',
  },
  EXPO_PUBLIC_CIPHER_PASSPHRASE: {
    platforms: [...PHONES, 'web'],
    isThere: isSet,
    loss: 'the app will remember no passwords',
  },
};
const warned = new Set();

/** Says, once for each bundle, what it will lack. It is built all the same: for a first look that may do. */
exports.warnOfSettings = (platform) => {
  if (warned.has(platform)) return;
  warned.add(platform);
  for (const [name, { platforms, isThere, loss }] of Object.entries(WANTED)) {
    if (platforms.includes(platform) && !isThere(name))
      console.warn(`Not set: ${name} (${platform}); ${loss}.`);
  }
};
