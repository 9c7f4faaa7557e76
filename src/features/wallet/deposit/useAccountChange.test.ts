import { act, renderHook } from '@testing-library/react-native';
import { appEvents } from '@/core/events';
import { useAccountChange } from './useAccountChange';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('asks until the network of a phone that has slept is there', async () => {
  const method = { id: 1, account: '6222', types: true, value: 'a', selectIndex: 0 };
  const getDepositOriginChannel = jest
    .fn()
    .mockResolvedValueOnce(undefined)
    .mockResolvedValue({ code: '0', data: { arrayList: [{ id: 1, account: '6333' }] } });
  const deposit = { depositChannelItem: { code: 'company' }, depositMethodData: { arrayList: [method] } };
  const { result } = await renderHook(() =>
    useAccountChange({ deposit, method, walletType: 'gameWallet', getDepositOriginChannel }),
  );
  await act(() => appEvents.emit('back'));
  expect(result.current).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getDepositOriginChannel).toHaveBeenCalledTimes(2);
});
