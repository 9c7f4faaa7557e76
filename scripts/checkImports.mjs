// Imports point one way: whoever reads a layer need not know the ones above it.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';

const LAYERS = ['platform', 'core', 'api', 'store', 'containers', 'common/components', 'common/unit', 'app'];
/** Data that anyone may read; it reads nothing but other data. */
const DATA = ['theme', 'i18n', 'images', 'sounds'];
const PACKAGE = 'packages/zafturo';
/** Where the package shows in the app. */
const PACKAGE_HOST = 'common/unit/home/info/';
const PACKAGE_READS = ['core', 'platform', ...DATA, PACKAGE];

const folderOf = (path) => [...LAYERS, ...DATA, PACKAGE].find((folder) => path.startsWith(`${folder}/`));

/** Says why a file may not import another, both given relative to src; nothing when it may. */
function breach(file, target) {
  const from = folderOf(file);
  const to = folderOf(target);
  if (!from || !to || from === to) return undefined;
  if (from === PACKAGE) {
    return PACKAGE_READS.includes(to) ? undefined : `the package may read ${PACKAGE_READS.join(', ')} only`;
  }
  // Everyone else reaches the package through events and the store.
  if (to === PACKAGE) {
    return from === 'app' || file.startsWith(PACKAGE_HOST)
      ? undefined
      : `only app/ and ${PACKAGE_HOST} plug the package in`;
  }
  if (DATA.includes(to)) return undefined;
  // A build's settings are data too, wherever they stand.
  if (target.startsWith('platform/settings')) return undefined;
  if (DATA.includes(from)) return `${from}/ is data and reads data only`;
  return LAYERS.indexOf(to) < LAYERS.indexOf(from) ? undefined : `${from}/ lies below ${to}/`;
}

const ROOT = 'src';
for (const entry of readdirSync(ROOT, { recursive: true, withFileTypes: true })) {
  if (!entry.isFile() || !/(?<!\.test)\.tsx?$/.test(entry.name)) continue;
  const path = join(entry.parentPath, entry.name);
  const file = relative(ROOT, path).split(sep).join('/');
  const text = readFileSync(path, 'utf8');
  for (const [, spec] of text.matchAll(/(?:from|import|require)\s*\(?\s*'([^']+)'/g)) {
    const target = spec.startsWith('@/')
      ? spec.slice(2)
      : spec.startsWith('.')
        ? relative(ROOT, resolve(dirname(path), spec))
            .split(sep)
            .join('/')
        : '';
    const why = breach(file, target);
    if (!why) continue;
    console.error(`src/${file} imports ${spec}: ${why}`);
    process.exitCode = 1;
  }
}
