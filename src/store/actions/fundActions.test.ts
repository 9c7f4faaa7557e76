/*
 * Checks what the fund actions make of answers about money, both in the outcome they return and in
 * the user state, since an answer can count for one and not the other. Each test puts in a fake
 * catalogue of answers and dispatches on the store that beforeEach made anew. Single loads and
 * refresh come first; recovery follows under fake timers, because its success shows only after a
 * wait.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { runtime } from '@/core/runtime';
import { createReduxStore } from '../createReduxStore';
import { getUserAssert, recovery, refresh, searchHandlingFunds } from './fundActions';
import { logoutCallback } from './sessionActions';

const assets = (balance: string) => ({ code: '0', data: { apis: [], assets: balance, balance } });
const all = {
  userInfo: { getUserAssert: assets('10'), getSearchHandlingFunds: { withdrawSum: '3' } },
  deposit: { getWithDraw: { code: '0', data: { token: 'w1' } } },
};

const REFUSED = { code: '9', message: '维护中' };
const FROZEN = { code: '1101', message: '冻结' };

let store = createReduxStore();
beforeEach(() => {
  store = createReduxStore();
  runtime.CurrentStore = store;
});

it('does not show an older balance over a newer one', async () => {
  const [older, newer] = [heldAnswer(), heldAnswer()];
  // Taken in order of asking: the first dispatch waits for `older`, the second for `newer`, which
  // is then answered first.
  const answers = [older.answer, newer.answer];
  fakeCatalogue({ userInfo: { getUserAssert: () => answers.shift() } });
  const loading = [store.dispatch(getUserAssert()), store.dispatch(getUserAssert())];
  newer.give(assets('20'));
  await loading[1];
  older.give(assets('10'));
  // The overtaken call still returns its own 10; only its write to the store is dropped, so 20
  // stays.
  expect(await loading[0]).toMatchObject({ kind: 'done', data: { balance: '10' } });
  expect(store.getState().user.walletBalance).toBe('20');
});

it('knows the balance also where the providers’ sums can’t be read', async () => {
  const data = { apis: { 0: { apiId: 7, balance: '3' } }, assets: '13', balance: '10' };
  fakeCatalogue({ userInfo: { getUserAssert: { code: '0', data } } });
  expect((await store.dispatch(getUserAssert())).kind).toBe('done');
  expect(store.getState().user.walletBalance).toBe('10');
});

it('writes only the sums that came', async () => {
  fakeCatalogue({ userInfo: { getSearchHandlingFunds: { transferSum: '7', withdrawSum: '2' } } });
  await store.dispatch(searchHandlingFunds());
  // A sum that is missing must not erase the one before: transferring stays 7, while withdrawing
  // goes from 2 to 5 despite the code 500.
  fakeCatalogue({ userInfo: { getSearchHandlingFunds: { code: '500', withdrawSum: '5' } } });
  await store.dispatch(searchHandlingFunds());
  expect(store.getState().user).toMatchObject({ transferring: '7', withdrawing: '5' });
});

it.each([
  ['nothing is amiss', {}, { kind: 'done', data: {} }],
  ['the money is frozen', { getWithDraw: FROZEN }, { kind: 'done', data: { frozen: { message: '冻结' } } }],
  ['a withdrawal is refused', { getWithDraw: REFUSED }, { kind: 'done', data: {} }],
  ['the balances are refused', { getUserAssert: REFUSED }, { kind: 'refused', code: '9', message: '维护中' }],
  [
    'the balances are refused and the money is frozen',
    { getUserAssert: REFUSED, getWithDraw: FROZEN },
    { kind: 'refused', ...FROZEN },
  ],
  ['an answer fails to come', { getWithDraw: undefined }, { kind: 'noAnswer' }],
])('says what came of a refresh when %s', async (_, answers, outcome) => {
  // A row's answers go into both groups, so that it need not say which of them owns the call it
  // replaces.
  fakeCatalogue({ userInfo: { ...all.userInfo, ...answers }, deposit: { ...all.deposit, ...answers } });
  expect(await store.dispatch(refresh())).toEqual(outcome);
});

describe('bringing money back from the providers', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const bringBack = async (
    setRecovery: unknown,
    others: object = all,
    meanwhile = () => {},
    provider?: { 'search.apiId': string },
  ) => {
    const asked = fakeCatalogue({ ...others, userInfo: { ...all.userInfo, setRecovery } });
    const outcomes: unknown[] = [];
    // Not awaited: the promise settles only once the fake clock moves, which happens below.
    void store.dispatch(recovery(provider)).then((outcome) => outcomes.push(outcome));
    await jest.advanceTimersByTimeAsync(4999);
    // Only success is ruled out this early, as a refusal returns without the wait.
    expect(outcomes).not.toContainEqual(expect.objectContaining({ kind: 'done' }));
    // Runs one millisecond before the wait ends, the last moment at which something can still
    // change what recovery does next.
    meanwhile();
    await jest.advanceTimersByTimeAsync(1);
    return { asked, outcomes };
  };

  it('shows the new balance first, then tells of the success, and whether the money is frozen', async () => {
    const { outcomes } = await bringBack({ code: '0' }, { ...all, deposit: { getWithDraw: FROZEN } });
    expect(outcomes).toEqual([{ kind: 'done', data: { frozen: { message: '冻结' } } }]);
    expect(store.getState().user.walletBalance).toBe('10');
  });

  it('is no failure when only the refresh behind it fails, which shows the balance later', async () => {
    // With no balances to be had, the outcome stays done and a timer is left to ask again; the
    // full catalogue put in next is what that timer finds.
    expect((await bringBack({ code: '0' }, {})).outcomes).toEqual([{ kind: 'done', data: {} }]);
    fakeCatalogue(all);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(store.getState().user.walletBalance).toBe('10');
  });

  it('asks nothing more about a member who has left', async () => {
    // The logout falls into the wait, so the member's mark no longer holds and recovery returns
    // before it reloads anything.
    const { asked, outcomes } = await bringBack({ code: '0' }, all, () => store.dispatch(logoutCallback()));
    expect(asked).toEqual(['setRecovery']);
    expect(outcomes).toHaveLength(1);
  });

  it('says why the server refused', async () => {
    expect((await bringBack(REFUSED)).outcomes).toEqual([{ kind: 'refused', ...REFUSED }]);
  });

  it.each([
    ['all of it is back', '0.00', 'done', undefined],
    ['some is still with a provider', '3', 'noAnswer', undefined],
    // The site writes ids now as numbers, now as texts.
    ['that of the provider named is back', '0.00', 'done', { 'search.apiId': '7' }],
    ['that of the provider named is still there', '3', 'noAnswer', { 'search.apiId': '7' }],
  ])('looks at the new balances when the answer was lost: %s', async (_, balance, kind, provider) => {
    // Compared as text, 7 matches '7'. A balance of '0.00' equals zero as a decimal and turns the
    // lost answer into done; '3' leaves it noAnswer.
    const apis = [{ apiId: 7, apiName: 'Whale', balance }];
    const getUserAssert = { code: '0', data: { apis, assets: '30', balance: '30' } };
    const { asked, outcomes } = await bringBack(
      () => fakeCatalogue({ userInfo: { getUserAssert } }) && undefined,
      all,
      () => {},
      provider,
    );
    expect([asked, outcomes]).toEqual([['setRecovery'], [expect.objectContaining({ kind })]]);
    // Holds in every row: the reload writes the balance even where the outcome stays noAnswer.
    expect(store.getState().user.walletBalance).toBe('30');
  });
});
