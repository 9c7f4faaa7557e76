// Plain JavaScript, because the bundler's and the test runner's own settings read it.
const path = require('node:path');
const themeRegistry = require('./themeRegistry.json');

/** Names the build in which the page's address says which look it has. */
const ANY = '*';

/** The file of the theme that a build names; without a name that of the registry's first entry. */
function resolveTheme(name) {
  if (name === ANY) return path.join(__dirname, 'themeByName.ts');
  const names = Object.keys(themeRegistry);
  const chosen = name || names[0];
  if (!names.includes(chosen)) {
    throw new Error(`EXPO_PUBLIC_THEME names no theme: "${chosen}". There are: ${names.join(', ')}`);
  }
  return path.join(__dirname, `${themeRegistry[chosen]}.ts`);
}

module.exports = { resolveTheme };
