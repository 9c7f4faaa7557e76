/** @jest-environment node */
import { execFileSync } from 'node:child_process';
import {
  closeSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  openSync,
  readFileSync,
  rmSync,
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

const onSite = (file: string) => join(folder, 'my site', file);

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
  const open = openSync(onSite('js/shared.js'), 'r');
  release({ 'index.html': 'second', 'js/shared.js': 'second' });
  expect(readFileSync(open, 'utf8')).toBe('first');
  closeSync(open);
  expect(readFileSync(onSite('js/shared.js'), 'utf8')).toBe('second');
  expect(readFileSync(onSite('index.html'), 'utf8')).toBe('second');
});

it('keeps the files of the last release, and of older ones for a week', () => {
  release({ 'index.html': '', 'old.js': '', 'shared.js': '' });
  const longAgo = Date.now() / 1000 - 9 * 24 * 3600;
  for (const file of ['old.js', 'shared.js']) utimesSync(onSite(file), longAgo, longAgo + 1);
  utimesSync(onSite('.released'), longAgo, longAgo);
  release({ 'index.html': '', 'last.js': '', 'shared.js': '' });
  expect(existsSync(onSite('old.js'))).toBe(true);
  release({ 'index.html': '' });
  expect(['old.js', 'last.js', 'shared.js'].filter((file) => existsSync(onSite(file)))).toEqual([
    'last.js',
    'shared.js',
  ]);
});
