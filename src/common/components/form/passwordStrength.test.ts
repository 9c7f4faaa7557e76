/*
 * Checks the rating by kinds of characters, and "" for texts of 5 or 21 characters or with a blank
 * or "&".
 */
import { passwordStrength } from './passwordStrength';

it.each([
  ['abcdef', 'weak'],
  ['！？…￥!?', 'weak'],
  ['abc123', 'center'],
  ['ABC-_-', 'center'],
  ['Abc123', 'strong'],
  ['Abc_123', 'strong'],
  ['abc123！', 'strong'],
  ['Abc123!', 'strong'],
  ['Ab12!', ''],
  ['Abc123!Abc123!Abc123!', ''],
  ['Abc 123', ''],
  ['Abc&123', ''],
])('rates %s as %p', (password, strength) => {
  expect(passwordStrength(password)).toBe(strength);
});
