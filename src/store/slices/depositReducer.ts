/*
 * Keeps the deposit page's choices in two layers: the channels with the chosen one, and the
 * methods, limits and agents that belong to it. Separate actions replace each layer, so whoever
 * changes the channel must also send its methods. Hints, notices and the problem panel have
 * actions of their own, and clearing the member resets everything.
 */
import type { CreditAgent, DepositChannel, DepositMethod, DepositMethodList } from '@/api/deposit';
import type { Fields } from '@/core/http/types';
import { DEPOSIT_TYPES, USER_TYPES } from '../actionTypes';
import { createReducer } from '../createReducer';

export interface ChannelChoice extends DepositChannel {
  text: string;
  selected: boolean;
}

export interface MethodChoice extends DepositMethod {
  /** The method is chosen. */
  types: boolean;
  label?: string;
  value: string;
  selectIndex: number;
}

export interface AgentChoice extends CreditAgent {
  types: boolean;
  selectIndex: number;
}

/** A channel's methods and the one chosen, with its limits. */
export interface MethodState {
  /**
   * The API's own list is swapped for one whose entries carry the page's selection fields.
   */
  depositMethodData: Omit<DepositMethodList, 'arrayList'> & { arrayList?: MethodChoice[] };
  depositMethodItem: Partial<MethodChoice>;
  isRandomAmount: boolean;
  /** Missing where the site sets no limit. */
  maxAmount?: number;
  minAmount?: number;
  agentCreditArray: AgentChoice[];
}

/** What the deposit page offers and what the member chose of it. */
export interface DepositState extends MethodState {
  channelData: ChannelChoice[];
  isOnline: boolean;
  depositChannelItem: Partial<ChannelChoice>;
  tipsDataArray: Fields[];
  isFirstHasBank: boolean;
  isFirstNoMoney: boolean;
  isShowNoMoney: boolean;
  /** The panel on which a payer reports a problem, and the order it is about. */
  openCollectQuestion: boolean;
  webTransactionNo: string;
}

/**
 * Here both limits are 0, not missing, so a reader can't take undefined as the only sign that no
 * limit is known.
 */
export const NO_METHODS: MethodState = {
  depositMethodData: {},
  depositMethodItem: {},
  isRandomAmount: false,
  maxAmount: 0,
  minAmount: 0,
  agentCreditArray: [],
};

const initialDeposit: DepositState = {
  ...NO_METHODS,
  channelData: [],
  isOnline: false,
  depositChannelItem: {},
  tipsDataArray: [],
  isFirstHasBank: false,
  isFirstNoMoney: false,
  isShowNoMoney: false,
  openCollectQuestion: false,
  webTransactionNo: '',
};

export interface ChannelList {
  data: ChannelChoice[];
  isOnline: boolean;
  depositChannelItem: Partial<ChannelChoice>;
}

export interface PaymentIssue {
  openCollectQuestion: boolean;
  transactionNo: string;
}

export const depositReducer = createReducer(initialDeposit, {
  // Leaves the methods and limits of the previous channel in place until `CHANGE_METHOD_DATA`
  // arrives.
  [DEPOSIT_TYPES.CHANGE_CHANNEL_DATA]: (state, { obj }: { obj: ChannelList }) => ({
    ...state,
    channelData: obj.data,
    isOnline: obj.isOnline,
    depositChannelItem: obj.depositChannelItem,
  }),
  // Fields are copied by name so that a missing limit overwrites the old one: after a `maxAmount`
  // of 5000, an `obj` without it leaves undefined, where spreading `obj` would keep 5000.
  [DEPOSIT_TYPES.CHANGE_METHOD_DATA]: (state, { obj }: { obj: MethodState }) => ({
    ...state,
    depositMethodData: obj.depositMethodData,
    depositMethodItem: obj.depositMethodItem,
    isRandomAmount: obj.isRandomAmount,
    maxAmount: obj.maxAmount,
    minAmount: obj.minAmount,
    agentCreditArray: obj.agentCreditArray,
  }),
  [DEPOSIT_TYPES.CHANGE_TIPS_DATA]: (state, { obj }: { obj: Fields[] }) => ({ ...state, tipsDataArray: obj }),
  [DEPOSIT_TYPES.CHANGE_TOGGLE_HASBANK]: 'isFirstHasBank',
  // Sets the value it is given instead of flipping it, so sending the same one twice changes
  // nothing.
  [DEPOSIT_TYPES.CHANGE_TOGGLE_NOMONEY]: (state, { obj }: { obj: boolean }) => ({
    ...state,
    isShowNoMoney: obj,
  }),
  // The order's number is written along with the flag, so the action that closes the panel
  // replaces it too.
  [DEPOSIT_TYPES.CHANGE_ISOPEN_THIRDPARTMODAL]: (state, { obj }: { obj: PaymentIssue }) => ({
    ...state,
    openCollectQuestion: obj.openCollectQuestion,
    webTransactionNo: obj.transactionNo,
  }),
  [USER_TYPES.CLEAR]: () => initialDeposit,
});
