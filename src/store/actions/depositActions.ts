import type { CreditAgent, DepositChannel, DepositMethodList, WalletQuery } from '@/api/deposit';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Fields } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import type { AppToast } from '@/core/overlay/AppToast';
import { DEPOSIT_TYPES } from '../actionTypes';
import type { Deferred } from '../createReduxStore';
import { deferred, needed } from '../deferred';
import { done, noAnswer, type Outcome, refused } from '../outcome';
import {
  type AgentChoice,
  type ChannelChoice,
  type ChannelList,
  type MethodChoice,
  type MethodState,
  NO_METHODS,
  type PaymentIssue,
} from '../slices/depositReducer';
import { showLogin } from './userActions';

type Toast = Pick<typeof AppToast, 'loading' | 'close' | 'error' | 'info'>;
type WalletType = WalletQuery['walletType'];

interface LoadOptions {
  /** Veils the screen while it loads, and says why it was refused. */
  toast?: Toast;
  walletType?: WalletType;
}

interface ListOptions extends LoadOptions {
  /** Codes of channels that are not offered. */
  excluded?: string[];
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
const choice = latestWins();

const FAST_RECHARGE = 'isFastRecharge';
const COINS = 'digiccy';
const BITCOIN = 'bitcoin';
const BITCOIN_TOAST = 500;

function showChannels(channels: DepositChannel[], chosen: string | undefined) {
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
    maxAmount: max ?? 0,
    minAmount: min ?? 0,
    agentCreditArray: [],
  };
}

/** Coins are offered one by one where they share a channel: the methods then start with those of the first. */
const offersCoins = ({ channelAccountType, independentDigiccyChannel }: DepositChannel) =>
  channelAccountType === '3' && independentDigiccyChannel === '';

function methodsOf(channel: DepositChannel, data: DepositMethodList | CreditAgent[]): MethodState {
  const { code } = channel;
  if (Array.isArray(data)) {
    const agents = data.map((agent, selectIndex) => ({ ...agent, types: false, selectIndex }));
    return { ...NO_METHODS, agentCreditArray: agents };
  }
  const { arrayList = [], arrayList1 = [], digiccyTypes } = data;
  const methods = (code === COINS ? [...arrayList1, ...arrayList] : arrayList).map((method, index) => ({
    ...method,
    // Between coins the member chooses.
    types: index === 0 && code !== COINS,
    label: method.payName,
    value: `qwerasdd${index}`,
    selectIndex: index,
  }));
  const first = offersCoins(channel)
    ? methods.find(({ bankCode }) => bankCode === needed(digiccyTypes?.[0]).bankcode)
    : methods[0];
  return chosenMethod(channel, { ...data, arrayList: methods }, needed(first));
}

/** The veil goes first: a toast asked for while another is up would be lost. */
function say(toast: Toast | undefined, type: 'error' | 'info', message: string | undefined, seconds: number) {
  toast?.close(() => toast[type](message || t('view.local.error.errorToast'), seconds));
}

/**
 * Loads the ways to pay into a wallet, then the methods of the first. A first one that has a page of its own instead
 * comes back with the outcome.
 */
export const getChannelList = ({ excluded = [], ...options }: ListOptions = {}) =>
  deferred(
    async (dispatch): Promise<Outcome<ChannelChoice | undefined>> => {
      const { toast, walletType = 'gameWallet' } = options;
      toast?.loading();
      const isWanted = choice();
      const answer = await HttpApiMap.deposit.getDepositOriginInit({ walletType });
      if (!isWanted()) return done(undefined);
      if (!answer) {
        toast?.close();
        return noAnswer;
      }
      if (answer.code !== '0') {
        say(toast, 'error', answer.message, 1.5);
        return refused(answer);
      }
      const channels = (answer.data ?? []).filter(({ code }) => !excluded.includes(code));
      const [first] = channels;
      dispatch(showChannels(channels, first?.code));
      if (first && first.code !== FAST_RECHARGE) return dispatch(getMethodList(first, options));
      if (!first) dispatch(setMethodList(NO_METHODS));
      toast?.close();
      return done(first && { ...first, text: first.name, selected: true });
    },
    () => {
      options.toast?.close();
      return noAnswer;
    },
  );

/** Loads a channel's methods. */
export const getMethodList = (
  channel: DepositChannel,
  { toast, walletType = 'gameWallet' }: LoadOptions = {},
) =>
  deferred(
    async (dispatch, getState): Promise<Outcome<undefined>> => {
      const { code } = channel;
      toast?.loading();
      dispatch(setMethodList(NO_METHODS));
      const isWanted = choice();
      const answer = await HttpApiMap.deposit.getDepositOriginChannel(code, { walletType });
      // The deposit page may choose another channel without asking here. The veil then belongs to that one.
      const chosen = getState().depositReducer.depositChannelItem.code ?? code;
      if (!isWanted() || chosen !== code) return done(undefined);
      if (!answer) {
        toast?.close();
        return noAnswer;
      }
      if (answer.code === '0') {
        dispatch(setMethodList(methodsOf(channel, needed(answer.data))));
        if (code === BITCOIN) setTimeout(() => isWanted() && toast?.close(), BITCOIN_TOAST);
        else toast?.close();
        return done(undefined);
      }
      if (answer.code === '1001') {
        toast?.close();
        dispatch(showLogin(true));
      } else {
        say(toast, 'info', answer.message, 2);
      }
      return refused(answer);
    },
    () => {
      toast?.close();
      return noAnswer;
    },
  );

/** The member chooses a way to pay. */
export const onChannelSelectChangeData =
  (
    channels: DepositChannel[],
    chosen: DepositChannel,
    options?: LoadOptions,
  ): Deferred<Promise<Outcome<undefined>>> =>
  (dispatch) => {
    dispatch(showChannels(channels, chosen.code));
    return dispatch(getMethodList(chosen, options));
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
