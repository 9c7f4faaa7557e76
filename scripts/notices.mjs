// Writes the licences of the packages that really are in a bundle beside it, read off its source maps.
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

function packagesIn(folder) {
  const packages = new Set();
  for (const name of readdirSync(folder, { recursive: true })) {
    if (!name.endsWith('.map')) continue;
    const path = join(folder, name);
    const { sources = [], sections = [] } = JSON.parse(readFileSync(path, 'utf8'));
    for (const source of [...sources, ...sections.flatMap(({ map }) => map.sources)]) {
      const [found] = /node_modules\/(?:.*node_modules\/)?(?:@[^/]+\/)?[^/]+/.exec(source) ?? [];
      if (found) packages.add(found);
    }
    // The maps hold the sources; they are no part of what is shipped.
    rmSync(path);
  }
  return [...packages].sort();
}

export function writeNotices(folder) {
  const texts = packagesIn(folder).map((home) => {
    const { name, version, license } = JSON.parse(readFileSync(join(home, 'package.json'), 'utf8'));
    const file = readdirSync(home).find((entry) => /^licen[cs]e/i.test(entry));
    const text = file ? readFileSync(join(home, file), 'utf8').trim() : '';
    return `${name} ${version} (${license})\n\n${text}`.trim();
  });
  // The drawn icons come from a set with a licence of its own.
  texts.push(readFileSync('src/images/NOTICE.md', 'utf8').trim());
  writeFileSync(join(folder, 'licences.txt'), `${texts.join(`\n\n${'-'.repeat(72)}\n\n`)}\n`);
}
