import type { CreditAgent, DepositChannel, DepositMethodList, WalletQuery } from '@/api/deposit';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Fields } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import type { AppToast } from '@/core/overlay/AppToast';
import { DEPOSIT_TYPES } from '../actionTypes';
import type { Deferred } from '../createReduxStore';
import { deferred, needed } from '../deferred';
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
/** Runs on every outcome. The channel comes along when it has no methods but a page of its own. */
type DoneFn = (channel?: ChannelChoice, name?: string) => void;
type AfterFn = (nothing?: null, code?: string) => void;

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

function chosenMethod(data: MethodState['depositMethodData'], method: MethodChoice): MethodState {
  return {
    depositMethodData: data,
    depositMethodItem: method,
    isRandomAmount: Boolean(method.randomAmount),
    maxAmount: method.singleDepositMax ?? 0,
    minAmount: method.singleDepositMin ?? 0,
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
  return chosenMethod({ ...data, arrayList: methods }, needed(first));
}

/** The veil goes first: a toast asked for while another is up would be lost. */
function say(toast: Toast | undefined, type: 'error' | 'info', message: string | undefined, seconds: number) {
  toast?.close(() => toast[type](message || t('view.local.error.errorToast'), seconds));
}

/** Loads the ways to pay into a wallet, then the methods of the first. Resolves to false when no answer came. */
export const getChannelList = (
  toast?: Toast,
  doneFn?: DoneFn,
  startFn?: () => void,
  skip = false,
  excluded: string[] = [],
  walletType: WalletType = 'gameWallet',
) =>
  deferred(
    async (dispatch) => {
      if (skip) return undefined;
      startFn?.();
      toast?.loading();
      const isWanted = choice();
      const answer = await HttpApiMap.deposit.getDepositOriginInit({ walletType });
      if (!isWanted()) {
        doneFn?.();
        return undefined;
      }
      if (answer && answer.code !== '0') {
        doneFn?.();
        say(toast, 'error', answer.message, 1.5);
        return undefined;
      }
      const channels = (answer?.data ?? []).filter(({ code }) => !excluded.includes(code));
      const [first] = channels;
      if (answer) dispatch(showChannels(channels, first?.code));
      if (!first) {
        if (answer) dispatch(setMethodList(NO_METHODS));
        doneFn?.();
        toast?.close();
        return answer ? undefined : false;
      }
      if (first.code === FAST_RECHARGE) {
        doneFn?.({ ...first, text: first.name, selected: true }, first.name);
        toast?.close();
      } else {
        void dispatch(getMethodList(first, toast, undefined, doneFn, walletType));
      }
      return undefined;
    },
    () => {
      doneFn?.();
      toast?.close();
    },
  );

/** Loads a channel's methods. Resolves to false when no answer came. */
export const getMethodList = (
  channel: DepositChannel,
  toast?: Toast,
  afterFn?: AfterFn,
  doneFn?: DoneFn,
  walletType: WalletType = 'gameWallet',
) =>
  deferred(
    async (dispatch, getState) => {
      const { code } = channel;
      toast?.loading();
      dispatch(setMethodList(NO_METHODS));
      const isWanted = choice();
      const answer = await HttpApiMap.deposit.getDepositOriginChannel(code, { walletType });
      // The deposit page may choose another channel without asking here. The veil then belongs to that one.
      const chosen = getState().depositReducer.depositChannelItem.code ?? code;
      if (!isWanted() || chosen !== code) {
        doneFn?.();
        return undefined;
      }
      if (answer?.code === '0') dispatch(setMethodList(methodsOf(channel, needed(answer.data))));
      doneFn?.();
      if (!answer) {
        toast?.close();
        return false;
      }
      if (answer.code === '1001') {
        toast?.close();
        dispatch(showLogin(true));
      } else if (answer.code !== '0') {
        say(toast, 'info', answer.message, 2);
      } else if (code === BITCOIN) {
        afterFn?.(null, code);
        setTimeout(() => isWanted() && toast?.close(), BITCOIN_TOAST);
      } else {
        toast?.close(afterFn);
      }
      return undefined;
    },
    () => {
      doneFn?.();
      toast?.close();
    },
  );

/** The member chooses a way to pay. */
export const onChannelSelectChangeData =
  (
    channels: DepositChannel[] | undefined,
    chosen: DepositChannel,
    toast?: Toast,
    afterFn?: AfterFn,
    _unused?: unknown,
    doneFn?: DoneFn,
    walletType: WalletType = 'gameWallet',
  ): Deferred<void> =>
  (dispatch) => {
    if (!channels) {
      doneFn?.();
      return;
    }
    dispatch(showChannels(channels, chosen.code));
    const after = chosen.code === BITCOIN ? afterFn : undefined;
    void dispatch(getMethodList(chosen, toast, after, doneFn, walletType));
  };

/** The member chooses one of a channel's methods, or one of its agents. */
export function onMethodSelectedChangeData(
  chosen: MethodChoice | AgentChoice,
  data: MethodState['depositMethodData'] | AgentChoice[],
) {
  const mark = <Entry extends object>(entry: Entry, index: number) => ({
    ...entry,
    types: index === chosen.selectIndex,
  });
  if (Array.isArray(data)) return setMethodList({ ...NO_METHODS, agentCreditArray: data.map(mark) });
  const arrayList = data.arrayList?.map(mark) ?? [];
  return setMethodList(chosenMethod({ ...data, arrayList }, chosen as MethodChoice));
}
