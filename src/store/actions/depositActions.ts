import type {
  CreditAgent,
  DepositChannel,
  DepositMethod,
  DepositMethodList,
  WalletQuery,
} from '@/api/deposit';
import { HttpApiMap } from '@/api/HttpApiMap';
import { figureIn } from '@/core/decimals';
import { recordsIn, textIn, withLists } from '@/core/http/read';
import type { Fields } from '@/core/http/types';
import { latestWins } from '@/core/latestWins';
import { DEPOSIT_TYPES } from '../actionTypes';
import type { Deferred } from '../createReduxStore';
import { deferred, needed } from '../deferred';
import { done, noAnswer, type Outcome, refused } from '../outcome';
import {
  type AgentChoice,
  type ChannelList,
  type MethodChoice,
  type MethodState,
  NO_METHODS,
  type PaymentIssue,
} from '../slices/depositReducer';
import { showLogin } from './userActions';

type WalletType = WalletQuery['walletType'];

interface ListOptions {
  walletType?: WalletType;
  /** Codes of channels that are not offered. */
  excluded?: readonly string[];
  /** The code of the channel to choose where there still is one; otherwise the first. */
  chosen?: string;
}

export const setChannelList = (list: ChannelList) => ({ type: DEPOSIT_TYPES.CHANGE_CHANNEL_DATA, obj: list });
export const setMethodList = (methods: MethodState) => ({
  type: DEPOSIT_TYPES.CHANGE_METHOD_DATA,
  obj: methods,
});
export const setTipsList = (tips: Fields[]) => ({ type: DEPOSIT_TYPES.CHANGE_TIPS_DATA, obj: tips });
export const changePaymentIssues = (issue: PaymentIssue) => ({
  type: DEPOSIT_TYPES.CHANGE_ISOPEN_THIRDPARTMODAL,
  obj: issue,
});
export const onChangeOpenThirdPartModal = (openCollectQuestion: boolean, transactionNo: string) =>
  changePaymentIssues({ openCollectQuestion, transactionNo });

/** Whoever taps through the channels, or from one wallet to the other, must see the last one's methods. */
const methodsAsked = latestWins();
/** And keeps the channel that they see: a list that was on its way then would choose another. */
const listAsked = latestWins();

const FAST_RECHARGE = 'isFastRecharge';
const COINS = 'digiccy';

function showChannels(channels: readonly DepositChannel[], chosen: string | undefined) {
  const data = channels.map((channel) => ({
    ...channel,
    text: channel.name,
    selected: channel.code === chosen,
  }));
  const depositChannelItem = data.find(({ selected }) => selected);
  return setChannelList({
    data,
    isOnline: chosen === 'online',
    depositChannelItem: depositChannelItem ?? {},
  });
}

/** The kind of account is compared as a text; some sites write a number. */
const withKind = ({ channelAccountType, ...channel }: DepositChannel): DepositChannel => ({
  ...channel,
  ...(channelAccountType !== undefined && { channelAccountType: textIn(channelAccountType) }),
});

const isInCoins = ({ code, channelAccountType }: Partial<DepositChannel>) =>
  code === COINS || channelAccountType === '3';

function chosenMethod(
  channel: Partial<DepositChannel>,
  data: MethodState['depositMethodData'],
  method: MethodChoice,
): MethodState {
  const [max, min] = isInCoins(channel)
    ? [method.digiccySingleDepositMax, method.digiccySingleDepositMin]
    : [method.singleDepositMax, method.singleDepositMin];
  return {
    depositMethodData: data,
    depositMethodItem: method,
    isRandomAmount: Boolean(method.randomAmount),
    // A limit that the site leaves out is none; one of 0 stands.
    maxAmount: figureIn(max),
    minAmount: figureIn(min),
    agentCreditArray: [],
  };
}

/** Coins are offered one by one where they share a channel: the methods then start with those of the first. */
export const offersCoins = ({ channelAccountType, independentDigiccyChannel }: Partial<DepositChannel>) =>
  channelAccountType === '3' && independentDigiccyChannel === '';

/** How a method is known again, the surest sign first. */
const signs: ((one: DepositMethod, other: DepositMethod) => boolean)[] = [
  (one, other) => one.id !== undefined && one.id === other.id,
  // An account that takes the place of another has an id of its own.
  (one, other) => one.payName === other.payName && one.bankCode === other.bankCode && one.type === other.type,
];

/** The values of those methods that were known before. */
function recognised(methods: readonly DepositMethod[], known: readonly MethodChoice[]) {
  const found = new Map<DepositMethod, string>();
  const left = [...known];
  for (const isSame of signs) {
    for (const method of methods) {
      const place = found.has(method) ? -1 : left.findIndex((one) => isSame(one, method));
      const [match] = place < 0 ? [] : left.splice(place, 1);
      if (match) found.set(method, match.value);
    }
  }
  return found;
}

/** The methods of a channel's answer, each with the value by which the page knows it. `known` are those it shows. */
export function methodsIn(
  code: string | undefined,
  { arrayList, arrayList1 }: DepositMethodList,
  known: readonly MethodChoice[] = [],
): MethodChoice[] {
  const methods = [...(code === COINS ? recordsIn(arrayList1) : []), ...recordsIn(arrayList)];
  const found = recognised(methods, known);
  // What has gone takes its value along: nobody may find another method in its place.
  const free = [...known, ...methods]
    .map((_, number) => `qwerasdd${number}`)
    .filter((value) => !known.some((one) => one.value === value));
  return methods.map((method, index) => ({
    ...withLists(method, 'quickMoneys', 'depositFieldJsons', 'tutorialsMobile'),
    // Between coins the member chooses.
    types: index === 0 && code !== COINS,
    label: method.payName,
    value: found.get(method) ?? free.shift() ?? '',
    selectIndex: index,
  }));
}

/** `before` is what the member sees of the channel: what they have chosen stays chosen, wherever it stands now. */
function methodsOf(
  channel: DepositChannel,
  data: DepositMethodList | CreditAgent[],
  before: MethodState,
): MethodState {
  if (Array.isArray(data)) {
    const chosen = before.agentCreditArray.find(({ types }) => types);
    const agents = data.map((agent, selectIndex) => ({
      ...agent,
      types: chosen !== undefined && agent.id === chosen.id,
      selectIndex,
    }));
    return { ...NO_METHODS, agentCreditArray: agents };
  }
  const methods = methodsIn(channel.code, data, before.depositMethodData.arrayList);
  const kept = methods.find(({ value }) => value === before.depositMethodItem.value);
  // A coin that nobody takes at the moment must not keep the others from being paid.
  const [first] = offersCoins(channel)
    ? recordsIn(data.digiccyTypes).flatMap(({ bankcode }) =>
        methods.filter(({ bankCode }) => bankCode === bankcode),
      )
    : methods;
  const chosen = kept ?? first;
  const read = withLists(data, 'digiccyTypes', 'counterRechargeTypes', 'questionArray');
  return chosen ? chosenMethod(channel, { ...read, arrayList: methods }, chosen) : NO_METHODS;
}

/** Loads the ways to pay into a wallet, then the methods of the one that is chosen. */
export const getChannelList = ({ walletType, excluded = [], chosen }: ListOptions = {}) =>
  deferred(
    async (dispatch): Promise<Outcome> => {
      const isWanted = listAsked();
      const answer = await HttpApiMap.deposit.getDepositOriginInit({
        walletType: walletType ?? 'gameWallet',
      });
      if (!answer || !isWanted()) return noAnswer;
      if (answer.code !== '0') return refused(answer);
      const channels = recordsIn(answer.data)
        .filter(({ code }) => !excluded.includes(code))
        .map(withKind);
      const first = channels.find(({ code }) => code === chosen) ?? channels[0];
      if (first) return dispatch(onChannelSelectChangeData(channels, first, walletType));
      dispatch(showChannels([], undefined));
      dispatch(setMethodList(NO_METHODS));
      return done(undefined);
    },
    () => noAnswer,
  );

/** The member fills in a form: a list of channels that is on its way must not take theirs away. */
export const keepChannel = (): Deferred<void> => () => void listAsked();

/** Loads a channel's methods. Until they have come, and if they don't, `before` is what the member sees. */
export const getMethodList = (
  channel: DepositChannel,
  walletType: WalletType = 'gameWallet',
  before: MethodState = NO_METHODS,
) =>
  deferred(
    async (dispatch): Promise<Outcome> => {
      dispatch(setMethodList(before));
      const isWanted = methodsAsked();
      // It has a page of its own instead.
      if (channel.code === FAST_RECHARGE) return done(undefined);
      const answer = await HttpApiMap.deposit.getDepositOriginChannel(channel.code, { walletType });
      if (!answer || !isWanted()) return noAnswer;
      if (answer.code === '0') {
        dispatch(setMethodList(methodsOf(channel, needed(answer.data), before)));
        return done(undefined);
      }
      if (answer.code === '1001') dispatch(showLogin(true));
      return refused(answer);
    },
    () => noAnswer,
  );

/**
 * Reads accounts, rates and limits of the chosen channel again and leaves what the member has chosen as it is. Refused
 * where the site no longer offers the method.
 */
export const renewMethods =
  (walletType?: WalletType): Deferred<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { depositReducer: before } = getState();
    const channel = before.depositChannelItem as DepositChannel;
    // The channel itself says where its page is.
    if (channel.code === FAST_RECHARGE) return dispatch(getChannelList({ walletType, chosen: channel.code }));
    const outcome = await dispatch(getMethodList(channel, walletType, before));
    const { depositMethodItem } = getState().depositReducer;
    const isGone = depositMethodItem.value !== before.depositMethodItem.value;
    return outcome.kind === 'done' && isGone ? refused({}) : outcome;
  };

/** The member chooses a way to pay. */
export const onChannelSelectChangeData =
  (
    channels: readonly DepositChannel[],
    chosen: DepositChannel,
    walletType?: WalletType,
  ): Deferred<Promise<Outcome>> =>
  (dispatch) => {
    listAsked();
    dispatch(showChannels(channels, chosen.code));
    return dispatch(getMethodList(chosen, walletType));
  };

/** The member chooses one of a channel's methods, or one of its agents. */
export const onMethodSelectedChangeData =
  (
    chosen: MethodChoice | AgentChoice,
    data: MethodState['depositMethodData'] | AgentChoice[],
  ): Deferred<void> =>
  (dispatch, getState) => {
    const mark = <Entry extends object>(entry: Entry, index: number) => ({
      ...entry,
      types: index === chosen.selectIndex,
    });
    if (Array.isArray(data)) {
      dispatch(setMethodList({ ...NO_METHODS, agentCreditArray: data.map(mark) }));
      return;
    }
    const marked = { ...data, arrayList: data.arrayList?.map(mark) ?? [] };
    const { depositChannelItem } = getState().depositReducer;
    dispatch(setMethodList(chosenMethod(depositChannelItem, marked, chosen as MethodChoice)));
  };
