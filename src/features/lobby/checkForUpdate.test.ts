/*
 * Holds build 119 against several answers of the site, with versions as numbers, as text and
 * empty.
 */
import { updateDue } from './checkForUpdate';

it.each([
  [{ versionCode: 120, forceVersion: '118' }, 'may'],
  [{ versionCode: 120, forceVersion: 121 }, 'must'],
  [{ versionCode: 119, forceVersion: 119 }, 'scripts'],
  [{ versionCode: 118, forceVersion: 121 }, 'scripts'],
  [{ versionCode: '', forceVersion: 118 }, 'scripts'],
])('build 119 against %j: %s', (newest, due) => {
  expect(updateDue(newest, 119)).toBe(due);
});
