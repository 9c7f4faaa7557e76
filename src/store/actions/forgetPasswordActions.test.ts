import { createReduxStore } from '../createReduxStore';
import { fakeCatalogue } from '../fakeCatalogue';
import { findUserPhone } from './forgetPasswordActions';

const found = { code: '0', data: { encryptedId: 'id-7', phone: '138****' } };

it.each([
  ['a phone', found, { code: '0' }, '0', ['veil', 'clear', 'veil', 'clear', 'sent'], 'id-7'],
  [
    'a phone that can’t be reached',
    found,
    { code: '9', message: 'wait' },
    '0',
    ['veil', 'clear', 'veil', 'clear', 'wait'],
    'id-7',
  ],
  ['an account without a phone', { code: '1526', message: 'none' }, undefined, '1526', ['veil', 'clear'], ''],
  ['no account', { code: '9', message: 'unknown' }, undefined, '9', ['veil', 'clear', 'unknown'], ''],
  ['no answer', undefined, undefined, false, ['veil', 'clear'], ''],
])('finds %s', async (_, getFindUserPhone, setSendFindPasswordPhone, outcome, expected, encryptedId) => {
  fakeCatalogue({ security: { getFindUserPhone, setSendFindPasswordPhone } });
  const seen: string[] = [];
  const toast = {
    loading: () => void seen.push('veil'),
    close: (then?: () => void) => {
      seen.push('clear');
      then?.();
    },
    error: (message: string) => void seen.push(message),
  };
  const store = createReduxStore();
  expect(await store.dispatch(findUserPhone({ username: 'ming' }, toast, () => seen.push('sent')))).toBe(
    outcome,
  );
  await new Promise(setImmediate);
  expect(seen).toEqual(expected);
  expect(store.getState().forgetPassword.encryptedId).toBe(encryptedId);
});
