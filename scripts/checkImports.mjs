// Imports point one way: whoever reads a layer need not know the ones above it. Features may read each other, but
// not in a circle: whoever opens one would have to know them all.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';

const LAYERS = ['platform', 'core', 'api', 'store', 'containers', 'common', 'features', 'app'];
/** Data that anyone may read; it reads nothing but other data. */
const DATA = ['theme', 'i18n', 'images', 'sounds'];
/** The sports pages know the app's foundations, but neither its store nor its features. */
const PACKAGE = 'sportsInfo';
const PACKAGE_READS = ['platform', 'core', 'common', ...DATA];
const BOUNDARY = `${PACKAGE}/boundary`;

const ROOMS = [...LAYERS, ...DATA, PACKAGE];

/** Says why a file may not import another, both given relative to src; nothing when it may. */
function breach(file, target) {
  const [from, to] = [file, target].map((path) => path.split('/', 1)[0]);
  if (from === to) return undefined;
  if (!ROOMS.includes(from) || !ROOMS.includes(to))
    return `src/ has no room for ${ROOMS.includes(to) ? from : to}`;
  if (from === PACKAGE) {
    return PACKAGE_READS.includes(to) ? undefined : `${PACKAGE}/ may read ${PACKAGE_READS.join(', ')} only`;
  }
  if (to === PACKAGE) {
    if (target !== BOUNDARY) return `the rest of the app knows ${BOUNDARY} only`;
    return ['features', 'app'].includes(from) ? undefined : `${from}/ lies below ${PACKAGE}/`;
  }
  if (DATA.includes(to)) return undefined;
  // A build's settings are data too, wherever they stand.
  if (target.startsWith('platform/settings')) return undefined;
  if (DATA.includes(from)) return `${from}/ is data and reads data only`;
  return LAYERS.indexOf(to) < LAYERS.indexOf(from) ? undefined : `${from}/ lies below ${to}/`;
}

const featureOf = (path) => /^features\/([^/]+)\//.exec(path)?.[1];

/** For each feature the others that it reads, each with the import that says so. */
const reads = new Map();

function findCircle(feature, way = []) {
  if (way.includes(feature)) return [...way.slice(way.indexOf(feature)), feature];
  for (const next of reads.get(feature)?.keys() ?? []) {
    const circle = findCircle(next, [...way, feature]);
    if (circle) return circle;
  }
  return undefined;
}

const complaints = [];
const ROOT = 'src';
for (const entry of readdirSync(ROOT, { recursive: true, withFileTypes: true })) {
  if (!entry.isFile() || !/(?<!\.test)\.tsx?$/.test(entry.name)) continue;
  const path = join(entry.parentPath, entry.name);
  const file = relative(ROOT, path).split(sep).join('/');
  // An example in a comment imports nothing.
  const text = readFileSync(path, 'utf8').replace(/^ \*.*$/gm, '');
  for (const [, spec] of text.matchAll(/(?:from|import|require)\s*\(?\s*'([^']+)'/g)) {
    const target = spec.startsWith('@/')
      ? spec.slice(2)
      : spec.startsWith('.')
        ? relative(ROOT, resolve(dirname(path), spec))
            .split(sep)
            .join('/')
        : '';
    if (!target) continue;
    const why = breach(file, target);
    if (why) complaints.push(`src/${file} imports ${spec}: ${why}`);
    const [from, to] = [featureOf(file), featureOf(target)];
    if (!from || !to || from === to) continue;
    if (!reads.has(from)) reads.set(from, new Map());
    reads.get(from).set(to, `src/${file} imports ${spec}`);
  }
}

for (const feature of [...reads.keys()]) {
  const circle = findCircle(feature);
  if (!circle) continue;
  const steps = circle.slice(1).map((next, index) => `  ${reads.get(circle[index]).get(next)}`);
  complaints.push(`Features read each other in a circle, ${circle.join(' → ')}:\n${steps.join('\n')}`);
  break;
}
for (const complaint of complaints) console.error(complaint);
if (complaints.length) process.exitCode = 1;
