/*
 * Tests the deposit actions with faked server answers: loading the channels, loading the methods
 * of one, choosing among them and reading them again. Channels come from getDepositOriginInit and
 * methods from getDepositOriginChannel; results are read back from depositReducer. Where order
 * matters, a held answer lets the test decide which request ends last.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { createReduxStore } from '../createReduxStore';
import { NO_METHODS } from '../slices/depositReducer';
import {
  getChannelList,
  getMethodList,
  keepChannel,
  onChannelSelectChangeData,
  onMethodSelectedChangeData,
  renewMethods,
  setMethodList,
} from './depositActions';

const online = { code: 'online', name: 'Online' };
const agents = { code: 'agentCredit', name: 'Agents' };
const channels = [online, agents];
const coins = { code: 'coins', name: 'Coins', channelAccountType: '3', independentDigiccyChannel: '' };
/**
 * Makes a successful answer out of names alone, all with the limits 10 and 500. Without names it
 * is a success with an empty list.
 */
const methods = (...names: string[]) => ({
  code: '0',
  data: { arrayList: names.map((payName) => ({ payName, singleDepositMin: 10, singleDepositMax: 500 })) },
});

let store = createReduxStore();
/**
 * A function, so that it reads the state of the moment from the store of the running test.
 */
const deposit = () => store.getState().depositReducer;

beforeEach(() => {
  store = createReduxStore();
});

// One dispatch loads the channels, selects the first and loads its methods. The fake puts the code
// it was asked for into the names, so "online A" shows that the first channel's methods were
// requested.
it('offers the channels and the first one’s methods, with their limits', async () => {
  fakeCatalogue({
    deposit: {
      getDepositOriginInit: { code: '0', data: channels },
      getDepositOriginChannel: (code: string) => methods(`${code} A`, `${code} B`),
    },
  });
  expect(await store.dispatch(getChannelList())).toEqual({ kind: 'done' });
  expect(deposit()).toMatchObject({
    channelData: [{ text: 'Online', selected: true }, { selected: false }],
    isOnline: true,
    depositMethodItem: { label: 'online A', types: true },
    minAmount: 10,
    maxAmount: 500,
  });
  const [, second] = deposit().depositMethodData.arrayList ?? [];
  // If there were no second method nothing would be dispatched, and the label expected below would
  // fail the test. Choosing also moves the mark: `types` ends as false for the first and true for
  // the second.
  if (second) store.dispatch(onMethodSelectedChangeData(second, deposit().depositMethodData));
  expect(deposit().depositMethodItem).toMatchObject({ label: 'online B' });
  expect(deposit().depositMethodData.arrayList?.map(({ types }) => types)).toEqual([false, true]);
});

// BTC leads the methods but USDT leads digiccyTypes, so the result shows that the order of
// digiccyTypes decides.
it('starts with a method of the first coin where coins share a channel', async () => {
  const arrayList = ['BTC', 'USDT'].map((bankCode) => ({ bankCode }));
  const digiccyTypes = [{ bankcode: 'USDT' }];
  fakeCatalogue({ deposit: { getDepositOriginChannel: { code: '0', data: { arrayList, digiccyTypes } } } });
  await store.dispatch(getMethodList(coins));
  expect(deposit().depositMethodItem.bankCode).toBe('USDT');
});

// The one method carries both pairs of limits, 10 to 500 and 2 to 80, so the pair found tells
// which fields were read. It is checked after loading and again after choosing the method by hand,
// as both set the limits.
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

// A null limit becomes undefined while 0 stays 0, so a plain truthiness test would not do for
// both. The text "10.5" comes out as a number.
it.each([
  [{ singleDepositMin: null, singleDepositMax: '' }, [undefined, undefined]],
  [{ singleDepositMin: '10.5', singleDepositMax: 0 }, [10.5, 0]],
])('takes a limit that the site leaves out for none: %j', async (fields, limits) => {
  fakeCatalogue({ deposit: { getDepositOriginChannel: { code: '0', data: { arrayList: [fields] } } } });
  await store.dispatch(getMethodList(online));
  expect([deposit().minAmount, deposit().maxAmount]).toEqual(limits);
});

// BTC is the first coin, but no method has it as bankCode; the choice moves on to USDT and doesn't
// stay empty.
it('starts with another coin where nobody takes the first', async () => {
  const digiccyTypes = [{ bankcode: 'BTC' }, { bankcode: 'USDT' }];
  const arrayList = [{ bankCode: 'USDT' }];
  fakeCatalogue({ deposit: { getDepositOriginChannel: { code: '0', data: { arrayList, digiccyTypes } } } });
  await store.dispatch(getMethodList(coins));
  expect(deposit().depositMethodItem.bankCode).toBe('USDT');
});

// The acts are functions because this table is built when the file loads, whereas `store` is
// replaced before each test.
it.each([
  ['tapped a channel', () => store.dispatch(onChannelSelectChangeData(channels, agents))],
  ['begun to fill in the form', () => store.dispatch(keepChannel())],
])('keeps the channel that the member sees, though a list comes late, once they have %s', async (_, act) => {
  const list = heldAnswer();
  fakeCatalogue({
    deposit: { getDepositOriginInit: () => list.answer, getDepositOriginChannel: { code: '0', data: [] } },
  });
  await store.dispatch(onChannelSelectChangeData(channels, agents));
  // The load has to start before `act` and be answered after it. The list has "online" first, so a
  // late answer that still selected its first channel would move the member off "agentCredit".
  const loading = store.dispatch(getChannelList());
  await act();
  list.give({ code: '0', data: channels });
  await loading;
  expect(deposit().depositChannelItem.code).toBe('agentCredit');
});

// The list is reversed, so "online" stands second and a choice by position would miss it. A code
// that is no longer listed falls back to the first channel, here "agentCredit".
it('stays on a channel by its code, wherever it stands now', async () => {
  fakeCatalogue({
    deposit: {
      getDepositOriginInit: { code: '0', data: [...channels].reverse() },
      getDepositOriginChannel: methods('A'),
    },
  });
  await store.dispatch(getChannelList({ chosen: 'online' }));
  expect(deposit()).toMatchObject({ depositChannelItem: { code: 'online' }, isOnline: true });
  await store.dispatch(getChannelList({ chosen: 'gone' }));
  expect(deposit()).toMatchObject({ depositChannelItem: { code: 'agentCredit' }, isOnline: false });
});

it('shows the methods of the channel chosen last, whichever answer comes last', async () => {
  const late = heldAnswer();
  const getDepositOriginChannel = (code: string) => (code === 'agentCredit' ? late.answer : methods('A'));
  fakeCatalogue({ deposit: { getDepositOriginChannel } });
  // Both requests start without waiting: agents first, whose answer is held back, then online,
  // answered at once. Had the late answer been taken over, its row would be the one to show up in
  // agentCreditArray.
  const loading = [agents, online].map((channel) =>
    store.dispatch(onChannelSelectChangeData(channels, channel)),
  );
  late.give({ code: '0', data: [{ id: 1 }] });
  await Promise.all(loading);
  expect(deposit()).toMatchObject({ agentCreditArray: [], depositMethodItem: { label: 'A' } });
});

// Having nothing to offer is still "done", also when `excluded` removes the only channel. Just a
// refusal and a missing answer have outcomes of their own.
it.each([
  ['an empty list', { code: '0', data: [] }, { kind: 'done' }],
  ['channels that are all left out', { code: '0', data: [{ code: 'btc', name: 'B' }] }, { kind: 'done' }],
  ['a channel with a page of its own', { code: '0', data: [{ code: 'isFastRecharge' }] }, { kind: 'done' }],
  ['a refusal', { code: '9', message: 'closed' }, { kind: 'refused', message: 'closed' }],
  ['no answer', undefined, { kind: 'noAnswer' }],
])('tells of %s in place of channels', async (_, getDepositOriginInit, outcome) => {
  fakeCatalogue({ deposit: { getDepositOriginInit } });
  expect(await store.dispatch(getChannelList({ excluded: ['btc'] }))).toMatchObject(outcome);
});

// An empty list of methods is "done", but a success whose data is null counts as no answer, and
// the end of the session comes back as refused.
it.each([
  ['no methods', methods(), 'done'],
  ['something else', { code: '0', data: null }, 'noAnswer'],
  ['a refusal', { code: '9', message: 'closed' }, 'refused'],
  ['the end of the session', { code: '1001' }, 'refused'],
  ['no answer', undefined, 'noAnswer'],
])('leaves nothing of the last channel after %s', async (_, getDepositOriginChannel, kind) => {
  jest.spyOn(console, 'warn').mockImplementation();
  fakeCatalogue({ deposit: { getDepositOriginChannel } });
  // Puts in a limit of 50 first, so that the 0 expected below proves a reset and not merely an
  // untouched start.
  store.dispatch(setMethodList({ ...NO_METHODS, maxAmount: 50 }));
  expect(await store.dispatch(getMethodList(online))).toMatchObject({ kind });
  expect(deposit()).toMatchObject({ depositMethodItem: {}, maxAmount: 0 });
});

describe('read again', () => {
  // The account defaults to the id as text, so a row that names a third argument stands for a
  // method whose account has changed.
  const own = (id: number, payName: string, account = `${id}`) => ({ id, payName, account });
  const lists = (...arrayList: object[]) => ({ code: '0', data: { arrayList } });
  // Chooses B, the second of two methods, then reads the list again with the given answer. It
  // returns the outcome, the account of the method chosen now, and whether its `value` is still
  // that of the B chosen before.
  const renew = async (getDepositOriginChannel: unknown) => {
    fakeCatalogue({ deposit: { getDepositOriginChannel: lists(own(1, 'A'), own(2, 'B')) } });
    await store.dispatch(onChannelSelectChangeData([online], online));
    const [, second] = deposit().depositMethodData.arrayList ?? [];
    if (second) store.dispatch(onMethodSelectedChangeData(second, deposit().depositMethodData));
    fakeCatalogue({ deposit: { getDepositOriginChannel } });
    const { kind } = await store.dispatch(renewMethods());
    return [kind, deposit().depositMethodItem.account, deposit().depositMethodItem.value === second?.value];
  };

  // The id is matched before the name: with 3/B and 2/B on offer, 2 stays chosen, and only when id
  // 2 is gone is B found by name as 3. If neither matches, the first of the new list is taken and
  // the outcome is refused. Without an answer the old choice stays.
  it.each([
    ['has another account', lists(own(1, 'A'), own(2, 'B', 'new')), ['done', 'new', true]],
    ['has moved up', lists(own(2, 'B'), own(1, 'A')), ['done', '2', true]],
    ['has another id', lists(own(3, 'B'), own(1, 'A')), ['done', '3', true]],
    ['has got a namesake', lists(own(3, 'B'), own(2, 'B'), own(1, 'A')), ['done', '2', true]],
    ['is no longer offered', lists(own(3, 'C'), own(1, 'A')), ['refused', '3', false]],
    ['can’t be told', undefined, ['noAnswer', '2', true]],
  ])('a chosen method that %s', async (_, answer, found) => {
    expect(await renew(answer)).toEqual(found);
  });

  // The chosen method keeps its `value` across a reading, and three of the four rows share its
  // name. A set drops duplicates, so a size of 4 means that none of them was given the same value.
  it('no two methods are taken for the same', async () => {
    await renew(lists(own(3, 'B'), own(2, 'B'), own(4, 'B'), own(1, 'A')));
    const values = deposit().depositMethodData.arrayList?.map(({ value }) => value);
    expect(new Set(values).size).toBe(4);
  });
});
