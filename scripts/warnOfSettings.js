const WANTED = {
  EXPO_PUBLIC_LINE_LIST_HOSTS: {
    platforms: ['android', 'ios'],
    loss: 'the phone app will find no line to its site',
  },
  EXPO_PUBLIC_CIPHER_PASSPHRASE: {
    platforms: ['android', 'ios', 'web'],
    loss: 'the app will remember no passwords',
  },
};
const warned = new Set();

/** Says, once for each bundle, what it will lack. It is built all the same: for a first look that may do. */
exports.warnOfSettings = (platform) => {
  if (warned.has(platform)) return;
  warned.add(platform);
  for (const [name, { platforms, loss }] of Object.entries(WANTED)) {
    if (platforms.includes(platform) && !process.env[name]?.trim())
      console.warn(`Not set: ${name} (${platform}); ${loss}.`);
  }
};
