import { createReduxStore } from '../createReduxStore';
import { fakeCatalogue, heldAnswer } from '../fakeCatalogue';
import { getUserAssert, recovery, refresh, searchHandlingFunds } from './fundActions';
import { logoutCallback } from './sessionActions';

const assets = (balance: string) => ({ code: '0', data: { apis: [], assets: balance, balance } });
const all = {
  userInfo: { getUserAssert: assets('10'), getSearchHandlingFunds: { withdrawSum: '3' } },
  deposit: { getWithDraw: { code: '0', data: { token: 'w1' } } },
};

let store = createReduxStore();
beforeEach(() => {
  store = createReduxStore();
});

it('does not show an older balance over a newer one', async () => {
  const [older, newer] = [heldAnswer(), heldAnswer()];
  const answers = [older.answer, newer.answer];
  fakeCatalogue({ userInfo: { getUserAssert: () => answers.shift() } });
  const loading = [store.dispatch(getUserAssert()), store.dispatch(getUserAssert())];
  newer.give(assets('20'));
  await loading[1];
  older.give(assets('10'));
  expect(await loading[0]).toMatchObject({ code: '0' });
  expect(store.getState().user.walletBalance).toBe('20');
});

it('writes only the sums that came', async () => {
  fakeCatalogue({ userInfo: { getSearchHandlingFunds: { transferSum: '7', withdrawSum: '2' } } });
  await store.dispatch(searchHandlingFunds());
  fakeCatalogue({ userInfo: { getSearchHandlingFunds: { code: '500', withdrawSum: '5' } } });
  await store.dispatch(searchHandlingFunds());
  expect(store.getState().user).toMatchObject({ transferring: '7', withdrawing: '5' });
});

it.each([
  ['nothing is amiss', {}, [['done', null]]],
  ['the money is frozen', { getWithDraw: { code: '1101' } }, [['done', { code: '1101' }]]],
  ['an answer fails to come', { getWithDraw: undefined }, [['failed']]],
])('refreshes the money when %s', async (_, deposit, told) => {
  fakeCatalogue({ ...all, deposit: { ...all.deposit, ...deposit } });
  const calls: unknown[] = [];
  await store.dispatch(
    refresh(
      (frozen) => calls.push(['done', frozen]),
      () => calls.push(['failed']),
    ),
  );
  expect(calls).toEqual(told);
});

describe('bringing money back from the providers', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const bringBack = async (setRecovery: unknown, others: object = all, meanwhile = () => {}) => {
    const asked = fakeCatalogue({ ...others, userInfo: { ...all.userInfo, setRecovery } });
    const calls: unknown[] = [];
    const result = store.dispatch(
      recovery(
        {},
        () => calls.push('done'),
        (why) => calls.push(why),
      ),
    );
    await jest.advanceTimersByTimeAsync(4999);
    expect(calls).not.toContain('done');
    meanwhile();
    await jest.advanceTimersByTimeAsync(1);
    return { asked, calls, result: await result };
  };

  it('shows the new balance first, then tells of the success', async () => {
    const { asked, calls } = await bringBack({ code: '0' });
    expect(calls).toEqual(['done']);
    expect(asked.filter((name) => name === 'setRecovery')).toHaveLength(1);
    expect(store.getState().user.walletBalance).toBe('10');
  });

  it('is no failure when only the refresh behind it fails', async () => {
    expect((await bringBack({ code: '0' }, {})).calls).toEqual(['done']);
  });

  it('asks nothing more about a member who has left', async () => {
    const { asked, calls } = await bringBack({ code: '0' }, all, () => store.dispatch(logoutCallback()));
    expect(asked).toEqual(['setRecovery']);
    expect(calls).toEqual(['done']);
  });

  it('says why the server refused, and tells a missing answer apart', async () => {
    expect(await bringBack({ code: '9', message: 'busy' })).toMatchObject({
      calls: ['busy'],
      result: undefined,
    });
    expect(await bringBack(undefined)).toMatchObject({ calls: [], result: false });
  });
});
