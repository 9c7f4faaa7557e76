/*
 * Writes each key into a fresh `.env`; `checkKeys` must either refuse it or let through what
 * Expo's own reader then turns into the meant text.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseProjectEnv } from '@expo/env';
import { checkKeys } from './checkKeys';

const NAME = 'EXPO_PUBLIC_CIPHER_PASSPHRASE';

// `undefined` marks a key that must be refused.
test.each([
  ['plain-and-long', 'plain-and-long'],
  ['', ''],
  ["'with#mark'", 'with#mark'],
  ['with\\$HOME', 'with$HOME'],
  ['costs5$', 'costs5$'],
  ['with#mark', undefined],
  ['#mark', undefined],
  ['with$HOME', undefined],
  // Quotes don't keep a variable out.
  ["'with$HOME'", undefined],
])('a build with the key %s gets %s', (written, meant) => {
  const folder = mkdtempSync(join(tmpdir(), 'keys-'));
  // The neighbours must not count: `A#B` belongs to another name, and an empty key must not take
  // the next line's "#" as its value.
  writeFileSync(join(folder, '.env'), `APP_NAME=A#B\n${NAME}=${written}\n# The next one\n`);
  if (meant === undefined) expect(() => checkKeys(folder)).toThrow(NAME);
  else {
    checkKeys(folder);
    expect(parseProjectEnv(folder, { mode: 'production', systemEnv: {} }).env[NAME]).toBe(meant);
  }
});
