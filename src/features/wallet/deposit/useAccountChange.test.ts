/*
 * Checks when `useAccountChange` asks for the account again and when it stops, on fake timers and
 * with a mocked request. A `back` event starts each round, and the clock is then moved by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appEvents } from '@/core/events';
import { useAccountChange } from './useAccountChange';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const method = { id: 1, account: '6222', types: true, value: 'a', selectIndex: 0 };
const deposit = { depositChannelItem: { code: 'company' }, depositMethodData: { arrayList: [method] } };

it('asks until the network of a phone that has slept is there', async () => {
  const getDepositOriginChannel = jest
    .fn()
    .mockResolvedValueOnce(undefined)
    .mockResolvedValue({ code: '0', data: { arrayList: [{ id: 1, account: '6333' }] } });
  const { result } = await renderHook(() =>
    useAccountChange({ deposit, method, walletType: 'gameWallet', getDepositOriginChannel }),
  );
  await act(() => appEvents.emit('back'));
  expect(result.current).toBe(false);
  // The first answer was undefined, so a timer of 5 seconds was set. The second brings account
  // 6333 where 6222 is shown, which counts as a change.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getDepositOriginChannel).toHaveBeenCalledTimes(2);
});

it('asks a site that is down less and less often, until the member comes back', async () => {
  const getDepositOriginChannel = jest.fn().mockResolvedValue(undefined);
  await renderHook(() =>
    useAccountChange({ deposit, method, walletType: 'gameWallet', getDepositOriginChannel }),
  );
  const askedWithin = async (seconds: number) => {
    // Forgets the calls so far but keeps the mocked answer, so each count covers its own stretch
    // of time.
    getDepositOriginChannel.mockClear();
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    return getDepositOriginChannel.mock.calls.length;
  };
  await act(() => appEvents.emit('back'));
  expect([await askedWithin(5), await askedWithin(10), await askedWithin(20)]).toEqual([1, 1, 1]);
  // Pauses of 40, 80 and 160 seconds, then 300 each, make 14 questions in this hour.
  expect(await askedWithin(3600)).toBeLessThan(20);
  expect(await askedWithin(300)).toBe(1);
  await act(() => appEvents.emit('back'));
  // `back` has set the pause to 5 seconds again. Its own immediate question came before the count
  // began.
  expect(await askedWithin(5)).toBe(1);
});
