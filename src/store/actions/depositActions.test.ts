import { createReduxStore } from '../createReduxStore';
import { fakeCatalogue, heldAnswer } from '../fakeCatalogue';
import { NO_METHODS } from '../slices/depositReducer';
import {
  getChannelList,
  getMethodList,
  onChannelSelectChangeData,
  onMethodSelectedChangeData,
  setChannelList,
  setMethodList,
} from './depositActions';

const channels = [
  { code: 'online', name: 'Online' },
  { code: 'agentCredit', name: 'Agents' },
];
const methods = (...names: string[]) => ({
  code: '0',
  data: { arrayList: names.map((payName) => ({ payName, singleDepositMin: 10, singleDepositMax: 500 })) },
});

let store = createReduxStore();
const deposit = () => store.getState().depositReducer;

/** Notes what the member sees: a veil that goes up and comes down, and messages. */
function watchedToast() {
  const seen: string[] = [];
  const say = (message: string) => void seen.push(message);
  return {
    seen,
    loading: () => void seen.push('veil'),
    close: (then?: () => void) => {
      seen.push('clear');
      then?.();
    },
    error: say,
    info: say,
  };
}

beforeEach(() => {
  store = createReduxStore();
});

it('offers the channels and the first one’s methods, with their limits', async () => {
  fakeCatalogue({
    deposit: {
      getDepositOriginInit: { code: '0', data: channels },
      getDepositOriginChannel: (code: string) => methods(`${code} A`, `${code} B`),
    },
  });
  const toast = watchedToast();
  await new Promise<void>((done) => void store.dispatch(getChannelList(toast, () => done())));
  expect(deposit()).toMatchObject({
    channelData: [{ text: 'Online', selected: true }, { selected: false }],
    isOnline: true,
    depositMethodItem: { label: 'online A', types: true },
    minAmount: 10,
    maxAmount: 500,
  });
  const [, second] = deposit().depositMethodData.arrayList ?? [];
  if (second) store.dispatch(onMethodSelectedChangeData(second, deposit().depositMethodData));
  expect(deposit().depositMethodItem).toMatchObject({ label: 'online B' });
  expect(deposit().depositMethodData.arrayList?.map(({ types }) => types)).toEqual([false, true]);
});

it('starts with a method of the first coin where coins share a channel', async () => {
  const arrayList = ['BTC', 'USDT'].map((bankCode) => ({ bankCode }));
  const digiccyTypes = [{ bankcode: 'USDT' }];
  fakeCatalogue({ deposit: { getDepositOriginChannel: { code: '0', data: { arrayList, digiccyTypes } } } });
  const coins = { code: 'coins', name: 'Coins', channelAccountType: '3', independentDigiccyChannel: '' };
  await store.dispatch(getMethodList(coins));
  expect(deposit().depositMethodItem.bankCode).toBe('USDT');
});

it('keeps what the deposit page has chosen by itself meanwhile', async () => {
  const online = heldAnswer();
  fakeCatalogue({
    deposit: {
      getDepositOriginInit: { code: '0', data: channels },
      getDepositOriginChannel: () => online.answer,
    },
  });
  await store.dispatch(getChannelList());
  const [, agents = {}] = deposit().channelData;
  store.dispatch(
    setChannelList({ data: deposit().channelData, isOnline: false, depositChannelItem: agents }),
  );
  store.dispatch(setMethodList({ ...NO_METHODS, maxAmount: 50 }));
  online.give(methods('late'));
  await new Promise(setImmediate);
  expect(deposit()).toMatchObject({ depositMethodItem: {}, maxAmount: 50 });
});

it('shows the methods of the channel chosen last, whichever answer comes last', async () => {
  const agents = heldAnswer();
  const getDepositOriginChannel = (code: string) => (code === 'agentCredit' ? agents.answer : methods('A'));
  fakeCatalogue({ deposit: { getDepositOriginChannel } });
  const doneFn = jest.fn();
  const [online, agentCredit] = channels;
  if (!online || !agentCredit) throw new Error();
  store.dispatch(onChannelSelectChangeData(channels, agentCredit, undefined, undefined, undefined, doneFn));
  store.dispatch(onChannelSelectChangeData(channels, online, undefined, undefined, undefined, doneFn));
  agents.give({ code: '0', data: [{ id: 1 }] });
  await new Promise(setImmediate);
  expect(doneFn).toHaveBeenCalledTimes(2);
  expect(deposit()).toMatchObject({ agentCreditArray: [], depositMethodItem: { label: 'A' } });
});

it.each([
  ['an empty list', { code: '0', data: [] }, ['veil', 'clear']],
  ['channels that are all left out', { code: '0', data: [{ code: 'btc', name: 'B' }] }, ['veil', 'clear']],
  ['a refusal', { code: '9', message: 'closed' }, ['veil', 'clear', 'closed']],
  ['no answer', undefined, ['veil', 'clear']],
])('ends the waiting for channels after %s', async (_, getDepositOriginInit, seen) => {
  fakeCatalogue({ deposit: { getDepositOriginInit } });
  const [toast, doneFn] = [watchedToast(), jest.fn()];
  await store.dispatch(getChannelList(toast, doneFn, undefined, false, ['btc']));
  expect(doneFn).toHaveBeenCalledTimes(1);
  expect(toast.seen).toEqual(seen);
  expect(deposit().channelData).toEqual([]);
});

it.each([
  ['methods', methods('A'), ['veil', 'clear']],
  ['no methods', methods(), ['veil', 'clear']],
  ['something else', { code: '0', data: null }, ['veil', 'clear']],
  ['a refusal', { code: '9', message: 'closed' }, ['veil', 'clear', 'closed']],
  ['the end of the session', { code: '1001' }, ['veil', 'clear']],
  ['no answer', undefined, ['veil', 'clear']],
])('lifts the veil after %s', async (_, getDepositOriginChannel, seen) => {
  jest.spyOn(console, 'warn').mockImplementation();
  fakeCatalogue({ deposit: { getDepositOriginChannel } });
  const [toast, doneFn] = [watchedToast(), jest.fn()];
  await store.dispatch(getMethodList({ code: 'online', name: 'Online' }, toast, undefined, doneFn));
  expect(doneFn).toHaveBeenCalledTimes(1);
  expect(toast.seen).toEqual(seen);
});
