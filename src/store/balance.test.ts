import { runtime } from '@/core/runtime';
import { balance } from './balance';
import { createReduxStore } from './createReduxStore';
import { fakeCatalogue } from './fakeCatalogue';

beforeEach(() => {
  jest.useFakeTimers();
  runtime.CurrentStore = createReduxStore();
});
afterEach(() => jest.useRealTimers());

it.each([
  ['accepted', { code: '0' }, { isDone: true }],
  ['refused', { code: '9', message: '维护中' }, { isDone: false, message: '维护中' }],
  ['not answered', undefined, { isDone: false }],
])('has an outcome for a recycle that is %s', async (_, setRecovery, outcome) => {
  fakeCatalogue({ userInfo: { setRecovery } });
  const recycled = balance.recycle(7);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await recycled).toEqual(outcome);
});

it('asks one provider alone for its money when it is named', async () => {
  const setRecovery = jest.fn(() => ({ code: '9' }));
  fakeCatalogue({ userInfo: { setRecovery } });
  await balance.recycle(7);
  await balance.recycle();
  expect(setRecovery.mock.calls).toEqual([[{ 'search.apiId': 7 }], [{}]]);
});

it.each([
  ['held', { code: '1101', message: '资金冻结' }, { isFrozen: true, message: '资金冻结' }],
  ['free', { code: '0', data: {} }, { isFrozen: false }],
  ['not told of', undefined, undefined],
])('tells when the money is %s', async (_, getWithDraw, answer) => {
  fakeCatalogue({ deposit: { getWithDraw } });
  expect(await balance.checkFrozen()).toEqual(answer);
});
