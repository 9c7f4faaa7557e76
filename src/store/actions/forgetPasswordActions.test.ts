/*
 * Runs findUserPhone on a new store for each way its two requests can end: finding the phone, then
 * sending the code. A row holds both answers, then the outcome, the error texts and the
 * encryptedId expected in the store. The id is stored between the two requests, so it stays 'id-7'
 * even where sending is refused.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { AppToast } from '@/core/overlay/AppToast';
import { createReduxStore } from '../createReduxStore';
import { findUserPhone } from './forgetPasswordActions';

const found = { code: '0', data: { encryptedId: 'id-7', phone: '138****' } };
const refusal = (code: string, message: string) => ({ code, message });

it.each([
  ['a phone', found, { code: '0' }, { kind: 'done' }, [], 'id-7'],
  [
    'a phone that can’t be reached',
    found,
    refusal('9', 'wait'),
    { kind: 'refused', code: '9' },
    ['wait'],
    'id-7',
  ],
  [
    'an account without a phone',
    refusal('1526', 'none'),
    undefined,
    { kind: 'refused', code: '1526' },
    [],
    '',
  ],
  ['no account', refusal('9', 'unknown'), undefined, { kind: 'refused', code: '9' }, ['unknown'], ''],
  ['no answer', undefined, undefined, { kind: 'noAnswer' }, [expect.any(String)], ''],
])('finds %s', async (_, getFindUserPhone, setSendFindPasswordPhone, outcome, texts, encryptedId) => {
  fakeCatalogue({ security: { getFindUserPhone, setSendFindPasswordPhone } });
  jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
  const error = jest.spyOn(AppToast, 'error').mockReturnValue();
  // A spy set up by an earlier row can come back with its calls; uncleared, that row's texts would
  // count here too.
  error.mockClear();
  const store = createReduxStore();
  expect(await store.dispatch(findUserPhone({ username: 'ming' }))).toMatchObject(outcome);
  expect(error.mock.calls.map(([text]) => text)).toEqual(texts);
  expect(store.getState().forgetPassword.encryptedId).toBe(encryptedId);
});
