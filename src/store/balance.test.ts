/*
 * Tries the money calls that screens use, with fake timers because a recycle takes seconds.
 * `balance` is given no store and dispatches to the current one, so each test sets up a new store
 * and ends the shared session first. The main concern is how recycles that overlap are shared or
 * queued.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { runtime } from '@/core/runtime';
import { session } from '@/core/session';
import { balance } from './balance';
import { createReduxStore } from './createReduxStore';
import { askGameLink } from './gameMoney';

beforeEach(() => {
  jest.useFakeTimers();
  runtime.CurrentStore = createReduxStore();
  session.end();
});
afterEach(() => jest.useRealTimers());

it.each([
  ['accepted', { code: '0' }, { kind: 'done', data: {} }],
  ['refused', { code: '9', message: '维护中' }, { kind: 'refused', code: '9', message: '维护中' }],
  ['not answered', undefined, { kind: 'noAnswer', message: expect.any(String) }],
])('has an outcome for a recycle that is %s', async (_, setRecovery, outcome) => {
  fakeCatalogue({ userInfo: { setRecovery } });
  const recycled = balance.recycle(7);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await recycled).toEqual(outcome);
});

// Each row is what happens while a recycle of everything is under way, and the order in which the
// server is then asked. An equal request joins the running one, unless a game link was asked for
// in between: that may have moved money again.
it.each<[string, () => unknown, string[]]>([
  ['once for all who ask', () => balance.recycle(), ['all']],
  ['another provider’s money in its own turn', () => balance.recycle(7), ['all', '7']],
  [
    'again what a later game has taken',
    () => [askGameLink('/game'), balance.recycle()],
    ['all', 'game', 'all'],
  ],
  ['nothing for who has left by their turn', () => [balance.recycle(7), setTimeout(session.end, 1)], ['all']],
])('collects %s', async (_, alsoAsk, inTurn) => {
  const asked: string[] = [];
  const note = (what: unknown) => {
    asked.push(String(what));
    return { code: '0' };
  };
  // A recycle without a provider has no `search.apiId` and is noted as 'all'.
  fakeCatalogue({
    userInfo: { setRecovery: (params: { 'search.apiId'?: number }) => note(params['search.apiId'] ?? 'all') },
    origin: { getGameUrl: () => note('game') },
  });
  void balance.recycle();
  alsoAsk();
  await jest.advanceTimersByTimeAsync(4999);
  expect(asked).toEqual(['all']);
  // Long enough for a second recycle to have its turn after the first one's five seconds.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(asked).toEqual(inTurn);
});

it('asks one provider alone for its money when it is named', async () => {
  const setRecovery = jest.fn(() => ({ code: '9' }));
  fakeCatalogue({ userInfo: { setRecovery } });
  // Nobody advances the fake timers here, so the await ends only because a refusal comes back
  // without the five-second wait.
  await balance.recycle(7);
  await balance.recycle();
  expect(setRecovery.mock.calls).toEqual([[{ 'search.apiId': 7 }], [{}]]);
});

// Held money arrives as a refusal with code 1101, yet the question itself was answered, so the
// outcome is done with the reason in `frozen`. Only a missing answer stays no answer.
it.each([
  [
    'held',
    { code: '1101', message: '资金冻结' },
    { kind: 'done', data: { frozen: { message: '资金冻结' } } },
  ],
  ['free', { code: '0', data: {} }, { kind: 'done', data: {} }],
  ['not told of', undefined, { kind: 'noAnswer' }],
])('tells when the money is %s', async (_, getWithDraw, answer) => {
  fakeCatalogue({ deposit: { getWithDraw } });
  expect(await balance.checkFrozen()).toEqual(answer);
});
