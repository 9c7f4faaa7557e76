// Finds in a finished browser build what the oldest browsers of package.json's `browserslist` would stumble over.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from 'acorn';
import browserslist from 'browserslist';
import builtIns from 'core-js-compat/data.json' with { type: 'json' };

/** Since when a browser has a thing; the data knows iPhones by their desktop sibling where both are alike. */
const since = (versions, browser) => versions[browser === 'ios_saf' ? 'ios' : browser] ?? versions.safari;
const numberOf = (version) => Number.parseFloat(version.split('-')[0]);

const oldest = browserslist().map((entry) => entry.split(' '));
const isNewer = (versions) =>
  oldest.some(([browser, version]) => !(numberOf(since(versions, browser) ?? 'none') <= numberOf(version)));

/** Names that say nothing: old methods of which only a fault was mended later, and those that libraries give their own. */
const COMMON = new Set(
  `push unshift splice delete has size parse stringify freeze isFrozen fromEntries replaceAll replace search flags
  take drop dispose toArray join includes chunks windows concat escape try with set stack url cause
  toHex fromHex toBase64 fromBase64`.split(/\s+/),
);

const camelCase = (name) => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());

function newerMethods() {
  const isOld = new Set();
  const names = new Set();
  for (const [feature, versions] of Object.entries(builtIns)) {
    const [area, , method = ''] = feature.replace('at-alternative', 'at').split('.');
    if (!['es', 'web'].includes(area)) continue;
    const name = camelCase(method);
    (isNewer(versions) ? names : isOld).add(name);
  }
  return [...names].filter((name) => name && !isOld.has(name) && !COMMON.has(name));
}

/** Beside the language's own: what browsers offer. Libraries ask first whether it is there. */
const OF_BROWSERS = ['structuredClone', 'checkVisibility', 'requestIdleCallback'];
/** Of the edition that the parser still accepts, but newer than the oldest browsers. */
const SYNTAX = { 'a static block': /\bstatic\{/, 'a regular expression that looks behind': /\(\?<[=!]/ };

/** Lists what the scripts of a build use that neither the browsers have nor the app brings along. */
export function findTooNew(folder) {
  const brought = readFileSync('src/platform/olderBrowsers/index.web.ts', 'utf8');
  const names = [...newerMethods(), ...OF_BROWSERS].filter(
    (name) => !new RegExp(`\\b${name}\\b`).test(brought),
  );
  const calls = new RegExp(`(?<![\\w$])(${names.join('|')})\\(`, 'g');
  const scripts = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.js'));
  return scripts.flatMap((file) => {
    const code = readFileSync(join(folder, file), 'utf8');
    const found = [...new Set([...code.matchAll(calls)].map(([, name]) => name))];
    for (const [what, pattern] of Object.entries(SYNTAX)) if (pattern.test(code)) found.push(what);
    try {
      parse(code, { ecmaVersion: 2022 });
    } catch (fault) {
      found.push(fault.message);
    }
    return found.map((what) => `${file}: ${what}`);
  });
}
