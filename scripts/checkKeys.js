const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const KEY =
  /^[ \t]*(?:export )?(EXPO_PUBLIC_CIPHER_PASSPHRASE|EXPO_PUBLIC_HOST_SIGN_KEY)[ \t]*=[ \t]*(.*)$/gm;
/** "$" and a word stand for a variable of the machine, quoted or not; "#" begins a comment outside quotes. */
const CUT = /(?<!\\)\$\{?\w|^[^'"`].*#|^#/;

/**
 * A key that the reader of `.env` changes without a word is another one on the next machine, and the members' phones
 * forget what they remembered. No build may begin with it.
 */
exports.checkKeys = (folder) => {
  for (const file of readdirSync(folder).filter((name) => /^\.env(?!\.example)/.test(name))) {
    for (const [, name, value] of readFileSync(join(folder, file), 'utf8').matchAll(KEY)) {
      if (!CUT.test(value)) continue;
      throw new Error(
        `${file}: a "$" or "#" changes ${name}. Write \\$ for each "$", and single quotes around a value with "#". ` +
          'If an app with the changed key is out already, write what it came to: another key forgets what members stored.',
      );
    }
  }
};
