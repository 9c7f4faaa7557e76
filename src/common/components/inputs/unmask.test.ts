/*
 * Checks how the text left in a masked field after an edit is turned back into a password: each
 * case gives the old password, the text now shown and the password expected.
 */
import { unmask } from './unmask';

// For 'abc', '••x' keeps two characters and gives 'abx'; in '•x••' bullets follow the typed
// letter, so the kept 'a' goes too and 'x' is left.
it.each([
  ['typing at the end', 'abc', '•••d', 'abcd'],
  ['typing the first letter', '', 'a', 'a'],
  ['pasting at the end', 'abc', '•••xyz', 'abcxyz'],
  ['typing over the last letter', 'abc', '••x', 'abx'],
  ['typing over all of it', 'abc', 'x', 'x'],
  ['pasting something shorter over a part', 'abcdef', '••xy', 'abxy'],
  ['a password manager filling the field', 'abc', 'correct horse', 'correct horse'],
  ['pasting text that holds a bullet', 'abc', '•••x•y', 'abcx•y'],
  ['deleting one letter', 'abc', '••', ''],
  ['deleting all', 'abc', '', ''],
  ['typing inside', 'abc', '•x••', 'x'],
  ['typing before a remembered password', 'abc', 'n•••', 'n'],
  ['typing on before the emptied field is redrawn', '', '••xy', 'xy'],
  ['deleting on before the emptied field is redrawn', '', '•', ''],
  ['typing behind an emoji, which is two units long', 'a😀', '••b', 'a😀b'],
])('understands %s', (_what, password, shown, expected) => {
  expect(unmask(shown, password)).toBe(expected);
});
