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
  expect(await store.dispatch(getChannelList({ toast }))).toEqual({ kind: 'done' });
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

it.each([
  ['coins', { channelAccountType: '3', independentDigiccyChannel: 'own' }, [2, 80]],
  ['digiccy', {}, [2, 80]],
  ['online', { channelAccountType: '1' }, [10, 500]],
])('limits a deposit by %s in its own currency', async (code, fields, limits) => {
  const own = { digiccySingleDepositMin: 2, digiccySingleDepositMax: 80 };
  const arrayList = [{ singleDepositMin: 10, singleDepositMax: 500, ...own }];
  fakeCatalogue({
    deposit: {
      getDepositOriginInit: { code: '0', data: [{ code, name: 'C', ...fields }] },
      getDepositOriginChannel: { code: '0', data: { arrayList } },
    },
  });
  await store.dispatch(getChannelList());
  expect([deposit().minAmount, deposit().maxAmount]).toEqual(limits);
  const [method] = deposit().depositMethodData.arrayList ?? [];
  if (method) store.dispatch(onMethodSelectedChangeData(method, deposit().depositMethodData));
  expect([deposit().minAmount, deposit().maxAmount]).toEqual(limits);
});

it('keeps what the deposit page has chosen by itself meanwhile', async () => {
  const online = heldAnswer();
  fakeCatalogue({
    deposit: {
      getDepositOriginInit: { code: '0', data: channels },
      getDepositOriginChannel: () => online.answer,
    },
  });
  const loading = store.dispatch(getChannelList());
  await new Promise(setImmediate);
  const [, agents = {}] = deposit().channelData;
  store.dispatch(
    setChannelList({ data: deposit().channelData, isOnline: false, depositChannelItem: agents }),
  );
  store.dispatch(setMethodList({ ...NO_METHODS, maxAmount: 50 }));
  online.give(methods('late'));
  await loading;
  expect(deposit()).toMatchObject({ depositMethodItem: {}, maxAmount: 50 });
});

it('shows the methods of the channel chosen last, whichever answer comes last', async () => {
  const agents = heldAnswer();
  const getDepositOriginChannel = (code: string) => (code === 'agentCredit' ? agents.answer : methods('A'));
  fakeCatalogue({ deposit: { getDepositOriginChannel } });
  const [online, agentCredit] = channels;
  if (!online || !agentCredit) throw new Error();
  const loading = [agentCredit, online].map((channel) =>
    store.dispatch(onChannelSelectChangeData(channels, channel)),
  );
  agents.give({ code: '0', data: [{ id: 1 }] });
  await Promise.all(loading);
  expect(deposit()).toMatchObject({ agentCreditArray: [], depositMethodItem: { label: 'A' } });
});

it.each([
  ['an empty list', { code: '0', data: [] }, { kind: 'done' }, ['veil', 'clear']],
  [
    'channels that are all left out',
    { code: '0', data: [{ code: 'btc', name: 'B' }] },
    { kind: 'done' },
    ['veil', 'clear'],
  ],
  [
    'a channel with a page of its own',
    { code: '0', data: [{ code: 'isFastRecharge', name: 'F', fastUrl: '/f' }] },
    { kind: 'done', data: { text: 'F', fastUrl: '/f' } },
    ['veil', 'clear'],
  ],
  [
    'a refusal',
    { code: '9', message: 'closed' },
    { kind: 'refused', code: '9', message: 'closed' },
    ['veil', 'clear', 'closed'],
  ],
  ['no answer', undefined, { kind: 'noAnswer' }, ['veil', 'clear']],
])('ends the waiting for channels after %s', async (_, getDepositOriginInit, outcome, seen) => {
  fakeCatalogue({ deposit: { getDepositOriginInit } });
  const toast = watchedToast();
  expect(await store.dispatch(getChannelList({ toast, excluded: ['btc'] }))).toMatchObject(outcome);
  expect(toast.seen).toEqual(seen);
});

it.each([
  ['methods', methods('A'), 'done', ['veil', 'clear']],
  ['no methods', methods(), 'noAnswer', ['veil', 'clear']],
  ['something else', { code: '0', data: null }, 'noAnswer', ['veil', 'clear']],
  ['a refusal', { code: '9', message: 'closed' }, 'refused', ['veil', 'clear', 'closed']],
  ['the end of the session', { code: '1001' }, 'refused', ['veil', 'clear']],
  ['no answer', undefined, 'noAnswer', ['veil', 'clear']],
])('lifts the veil after %s', async (_, getDepositOriginChannel, kind, seen) => {
  jest.spyOn(console, 'warn').mockImplementation();
  fakeCatalogue({ deposit: { getDepositOriginChannel } });
  const toast = watchedToast();
  const online = { code: 'online', name: 'Online' };
  expect(await store.dispatch(getMethodList(online, { toast }))).toMatchObject({ kind });
  expect(toast.seen).toEqual(seen);
});
