/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import {
  closeSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  openSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

let folder = '';
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'release-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

/**
 * The space in the name would split the path wherever the script forgot its quotes.
 */
const onSite = (file: string) => join(folder, 'my site', file);

/**
 * Runs the real script on a build of just these files: what an earlier release left in the build
 * folder goes first. Throws when the script ends with an error.
 */
function release(files: Record<string, string>): void {
  const build = join(folder, 'build');
  rmSync(build, { recursive: true, force: true });
  for (const [name, text] of Object.entries(files)) {
    mkdirSync(dirname(join(build, name)), { recursive: true });
    writeFileSync(join(build, name), text);
  }
  execFileSync('sh', ['deploy/release.sh', build, onSite('')]);
}

it('changes no file under the hands of who reads it', () => {
  release({ 'index.html': 'first', 'js/shared.js': 'first' });
  // An open file stays the one that was opened, even when another takes its name. Had the script
  // written into it, this reader would get "second".
  const open = openSync(onSite('js/shared.js'), 'r');
  release({ 'index.html': 'second', 'js/shared.js': 'second' });
  expect(readFileSync(open, 'utf8')).toBe('first');
  closeSync(open);
  expect(readFileSync(onSite('js/shared.js'), 'utf8')).toBe('second');
  expect(readFileSync(onSite('index.html'), 'utf8')).toBe('second');
});

const DAY = 24 * 3600;

/** All files on the site, the script's own notes among them, become older. */
function wait(days: number): void {
  for (const file of readdirSync(onSite(''))) {
    // From milliseconds to seconds, which utimesSync takes.
    const then = statSync(onSite(file)).mtimeMs / 1000 - days * DAY;
    utimesSync(onSite(file), then, then);
  }
}
const isThere = (...files: string[]) => files.filter((file) => existsSync(onSite(file)));

it('keeps a file for a week after the release that did without it, however old it is', () => {
  release({ 'index.html': '', 'first.js': '', 'shared.js': '' });
  // first.js is now 30 days old but still in use. Its week begins with the next release, the first
  // without it, so its age alone must not remove it.
  wait(30);
  release({ 'index.html': '', 'second.js': '', 'shared.js': '' });
  release({ 'index.html': '', 'third.js': '', 'shared.js': '' });
  expect(isThere('first.js', 'second.js', 'third.js', 'shared.js')).toHaveLength(4);
  // Now first.js and second.js have been out of use for nine days and go. shared.js is older than
  // both, but stays because the release still has it.
  wait(9);
  release({ 'index.html': '', 'third.js': '', 'shared.js': '' });
  expect(isThere('first.js', 'second.js', 'third.js', 'shared.js')).toEqual(['third.js', 'shared.js']);
});

it('leaves the site as it is when one release after another fails', () => {
  release({ 'index.html': 'live', 'live.js': '' });
  wait(30);
  // A folder can't stand where the site has a file.
  const broken = { 'index.html': 'broken', 'live.js/part.js': '' };
  // A failed release must not count as one that did without live.js, however often it is tried.
  for (const _try of [1, 2, 3]) expect(() => release(broken)).toThrow();
  expect(readFileSync(onSite('index.html'), 'utf8')).toBe('live');
  expect(isThere('live.js')).toHaveLength(1);
  // Only this release does without live.js, so its week starts here although the file is 30 days
  // old.
  release({ 'index.html': 'next' });
  expect(isThere('live.js')).toHaveLength(1);
});

it('knows the files of a site that an older version of it released', () => {
  release({ 'index.html': '', 'old.js': '' });
  // Empties the script's notes, so nothing there tells when old.js was last in use. It must get
  // its week all the same.
  writeFileSync(onSite('.released'), '');
  wait(30);
  release({ 'index.html': '' });
  expect(isThere('old.js')).toHaveLength(1);
});
