/*
 * Checks what `once` does when the answer to a form is lost. `fakeCatalogue` plays the site: it
 * leaves the `set…` calls unanswered and lists the names of the calls made, in order. Cases
 * compare that list as well as results, since only the list tells whether the record was read and
 * whether anything went out twice.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import type { Fields } from '@/core/http/types';
import { runtime } from '@/core/runtime';
import { logoutCallback } from './actions/sessionActions';
import { createReduxStore } from './createReduxStore';
import { once } from './once';

const store = createReduxStore();
beforeEach(() => {
  runtime.CurrentStore = store;
  // The cases share one store: a `hasPermissionPwd` left true by an earlier one would count as
  // done before the call, and a lost answer would then stay undefined.
  store.dispatch(logoutCallback());
});

const bound = { bankcardNumber: '6222' };
const bind = () => once.bindBankCard({});
/**
 * Without `originPwd` it counts as a first password and goes through `doOnce`; with one it would
 * be sent directly.
 */
const setPassword = () => once.setSecurityPassword({ realName: '', pwd1: '', pwd2: '', code: '' });

it.each<[string, () => Promise<unknown>, object, unknown]>([
  ['a bound card', bind, { bankCards: [{ code: 'bank', bankCardInfo: bound }] }, { code: '0' }],
  ['a card that never arrived', bind, { bankCards: [{ code: 'bank', bankCardInfo: null }] }, undefined],
  [
    'an address',
    () => once.bindAddress({ 'result.bankName': 'USDT' }),
    { bankCards: [{ code: 'USDT', bankCardInfo: bound }] },
    { code: '0' },
  ],
  ['a security password', setPassword, { user: { hasPermissionPwd: true } }, { code: '0' }],
])(
  'learns from the member’s record of %s whose answer was lost, and sends nothing again',
  async (_, send, data, answer) => {
    const asked = fakeCatalogue({ userInfo: { getUserInfo: { code: '0', data } } });
    expect(await send()).toEqual(answer);
    expect(asked).toEqual([expect.stringMatching(/^set/), 'getUserInfo']);
  },
);

it('doesn’t take the password that there was for a new one', async () => {
  const asked = fakeCatalogue({
    userInfo: { getUserInfo: { code: '0', data: { user: { hasPermissionPwd: true } } } },
  });
  // The first press finds no password, loses its answer and learns from the record that one is
  // set. The second finds it set beforehand, so the record proves nothing and isn't read: two
  // sends and one read make three calls.
  await setPassword();
  expect(await setPassword()).toBeUndefined();
  expect(asked).toHaveLength(3);
});

describe('when the line that lost the answer has lost the member’s record, too', () => {
  const card = { 'result.bankcardNumber': '6222' };
  const other = { 'result.bankcardNumber': '6333' };
  it.each<[string, object, Fields, unknown, string[]]>([
    ['counts as done', { bankCardInfo: bound }, card, { code: '0' }, []],
    [
      'shows what is bound, not what was typed since',
      { bankCardInfo: bound },
      other,
      { code: 'doneBefore' },
      [],
    ],
    [
      'is sent where nothing is bound',
      { bankCardInfo: null },
      other,
      undefined,
      ['setSubmitBankCard', 'getUserInfo'],
    ],
  ])('the next press %s', async (_, entry, typed, answer, more) => {
    const record = { code: '0', data: { bankCards: [{ code: 'bank', ...entry }] } };
    // The first undefined meets the read after the lost send, the second the read that opens the
    // next press. Only the third read brings the record.
    const getUserInfo = jest
      .fn()
      .mockReturnValueOnce(undefined)
      .mockReturnValueOnce(undefined)
      .mockReturnValue(record);
    const asked = fakeCatalogue({ userInfo: { getUserInfo } });
    await once.bindBankCard(card);
    // The line is still gone.
    expect(await once.bindBankCard(typed)).toBeUndefined();
    expect(await once.bindBankCard(typed)).toEqual(answer);
    // Had an earlier case's unanswered card still been noted, this list would begin with
    // `getUserInfo`.
    expect(asked).toEqual(['setSubmitBankCard', 'getUserInfo', 'getUserInfo', 'getUserInfo', ...more]);
  });
});
