/*
 * Changes one valid form row by row and checks which complaint, if any, the address rules raise
 * first.
 */
import { complaint } from '@testing/complaint';
import { verificationAddress } from './addressForm';

const form = { code: 'USDT', realName: '林海', address: 'xxT12xx', protocol: 'TRC20' };
const pattern = {
  pattern: 'T\\d\\d',
  protocols: ['TRC20'],
  i18n: 'no address',
  patternNotEmptyI18: 'missing',
  protocolI18: 'no protocol',
};

// 'T1' lacks the second digit that the pattern wants. The pattern '(' can't be compiled, so its
// check is dropped, and without any rules an empty protocol passes too.
it.each([
  [{}, pattern, undefined],
  [{ realName: '' }, pattern, 'realNameIsCharacters'],
  [{ address: '' }, pattern, 'missing'],
  [{ address: 'T1' }, pattern, 'no address'],
  [{ protocol: '' }, pattern, 'no protocol'],
  [{ protocol: '' }, { ...pattern, protocols: [] }, undefined],
  [{ address: 'T1' }, { ...pattern, pattern: '(' }, undefined],
  [{ address: 'T1', protocol: '' }, undefined, undefined],
])('judges an address with %j', (changes, rules, message) => {
  expect(complaint(() => verificationAddress({ ...form, ...changes }, rules))).toBe(message);
});
