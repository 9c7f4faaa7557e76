import type { CreditAgent, DepositChannel, DepositMethodList, WalletQuery } from '@/api/deposit';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Amount } from '@/api/types';
import { toDecimal } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';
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

const isInCoins = ({ code, channelAccountType }: Partial<DepositChannel>) =>
  code === COINS || channelAccountType === '3';

/** A limit that the site leaves out is none; one of 0 stands. */
const limitIn = (limit: Amount | null | undefined) => toDecimal(limit)?.toNumber();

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
    maxAmount: limitIn(max),
    minAmount: limitIn(min),
    agentCreditArray: [],
  };
}

/** Coins are offered one by one where they share a channel: the methods then start with those of the first. */
export const offersCoins = ({ channelAccountType, independentDigiccyChannel }: Partial<DepositChannel>) =>
  channelAccountType === '3' && independentDigiccyChannel === '';

function methodsOf(channel: DepositChannel, data: DepositMethodList | CreditAgent[]): MethodState {
  const { code } = channel;
  if (Array.isArray(data)) {
    const agents = data.map((agent, selectIndex) => ({ ...agent, types: false, selectIndex }));
    return { ...NO_METHODS, agentCreditArray: agents };
  }
  const fixed = recordsIn(data.arrayList);
  const methods = (code === COINS ? [...recordsIn(data.arrayList1), ...fixed] : fixed).map(
    (method, index) => ({
      ...method,
      // Between coins the member chooses.
      types: index === 0 && code !== COINS,
      label: method.payName,
      value: `qwerasdd${index}`,
      selectIndex: index,
    }),
  );
  // A coin that nobody takes at the moment must not keep the others from being paid.
  const [first] = offersCoins(channel)
    ? recordsIn(data.digiccyTypes).flatMap(({ bankcode }) =>
        methods.filter(({ bankCode }) => bankCode === bankcode),
      )
    : methods;
  return first ? chosenMethod(channel, { ...data, arrayList: methods }, first) : NO_METHODS;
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
      const channels = recordsIn(answer.data).filter(({ code }) => !excluded.includes(code));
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

/** Loads a channel's methods. */
export const getMethodList = (channel: DepositChannel, walletType: WalletType = 'gameWallet') =>
  deferred(
    async (dispatch): Promise<Outcome> => {
      dispatch(setMethodList(NO_METHODS));
      const isWanted = methodsAsked();
      // It has a page of its own instead.
      if (channel.code === FAST_RECHARGE) return done(undefined);
      const answer = await HttpApiMap.deposit.getDepositOriginChannel(channel.code, { walletType });
      if (!answer || !isWanted()) return noAnswer;
      if (answer.code === '0') {
        dispatch(setMethodList(methodsOf(channel, needed(answer.data))));
        return done(undefined);
      }
      if (answer.code === '1001') dispatch(showLogin(true));
      return refused(answer);
    },
    () => noAnswer,
  );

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
