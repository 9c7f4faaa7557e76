/*
 * Ties the wallet's pages to the store and the api: `pick` says which state a page gets, `actions`
 * what it can dispatch, and `services` which requests it can send. The pages of the money tab also
 * get `savingIndex`, which `shownPage` takes from the index they are given. Where a `pick` spreads
 * slices, their fields lie side by side under the page's store, so the order of the spreads
 * decides which of two equal names is kept. Most services are handed on as they are; a few are
 * wrapped to fix or drop their arguments.
 */
import type { DepositRequest } from '@/api/deposit';
import { createContainer } from '@/containers/createContainer';
import {
  getChannelList,
  keepChannel,
  onChangeOpenThirdPartModal,
  onChannelSelectChangeData,
  onMethodSelectedChangeData,
  renewMethods,
  setChannelList,
  setMethodList,
} from '@/store/actions/depositActions';
import { changeToggleBank, changeToggleNoMoney } from '@/store/actions/depositPrompts';
import {
  getUserAssert,
  getVelqaPlayerBalance,
  recovery,
  refresh,
  searchHandlingFunds,
} from '@/store/actions/fundActions';
import { checkActivity } from '@/store/actions/siteSwitches';
import { jumpWithTab, jumpWithTabFn, setTabBarFn } from '@/store/actions/tabActions';
import { getUserInfo, showLogin, showLoginFn, updateUserFn } from '@/store/actions/userActions';

/**
 * The page gets the whole user, but `redux` names nothing of it except `isShowLogin`.
 */
export const SavingContainer = createContainer({
  pick: ({ tab, user }) => ({ tab, user }),
  redux: ({ user: { isShowLogin } }) => ({ user: { isShowLogin } }),
  actions: { checkActivity, getChannelList, jumpWithTab: jumpWithTabFn },
  action: { showLogin },
});

/** The money tab tells each of its pages which one shows now. */
const shownPage = (_: unknown, { index }: { index?: number }) => ({ savingIndex: index });

/** Paying in. */
export const V7DepositContainer = createContainer({
  // The tab's fields are spread first, so a field of it called `user` or `depositReducer` would
  // give way to the slice of that name.
  pick: ({ user, depositReducer, tab }) => ({ ...tab, user, depositReducer }),
  actions: {
    getChannelList,
    getUserInfo,
    getVelqaPlayerBalance,
    keepChannel,
    onChangeOpenThirdPartModal,
    onChannelSelectChangeData,
    onMethodSelectedChangeData,
    onRefresh: getChannelList,
    renewMethods,
    setChannelList,
    setMethodList,
    updateUserFn,
  },
  values: shownPage,
  // `live` is called when a payment is made, not when the services are set up, so the channel is
  // looked up at that moment. Code 'online' goes to the online payment, and any other code to the
  // scan payment. A channel has to be chosen by then, as its code is read without a test.
  services: ({ deposit, origin, other }, live) => ({
    getAnnouncement: origin.getAnnouncement,
    getDepositOriginChannel: deposit.getDepositOriginChannel,
    getDiscounts: deposit.getDepositOriginSearchSale,
    /** Pays through the channel that is chosen. */
    getDepositOriginOnlinePay: (params: DepositRequest) =>
      live().depositReducer.depositChannelItem.code === 'online'
        ? deposit.setDepositOriginOnlinePay(params)
        : deposit.setDepositOriginScanPay(params),
    // Wrapped so that what a caller passes, such as the event of a press, doesn't reach the
    // request.
    getCustomerService: () => other.getCustomerService(),
    setSaveProblemCollection: deposit.setSaveProblemCollectionFn,
    getRegisterAndGetLoginUrl: deposit.getRegisterAndGetLoginUrl,
    getPlayerBalance: deposit.getPlayerBalance,
    getConfirmBindingBankcard: deposit.getConfirmBindingBankcard,
  }),
});

/** What older screens know the same container by. */
export const DepositContainer = V7DepositContainer;

/**
 * Has a service for each of three kinds of payment, so the page itself decides which to call;
 * nothing here looks at the chosen channel.
 */
export const DepositDetailsContainer = createContainer({
  rebuild: 'never',
  pick: ({ user, depositReducer }) => ({ user, depositReducer }),
  actions: { getUserInfo, jumpWithTabFn, setTabBarFn, showLoginFn },
  services: ({ deposit, other }) => ({
    getDepositOriginChannel: deposit.getDepositOriginChannel,
    getDiscounts: deposit.getDepositOriginSearchSale,
    getDepositOriginElectronicPay: deposit.setDepositOriginElectronicPay,
    getDepositOriginBitCoinPay: deposit.setDepositOriginBitCoinPay,
    getDepositOriginCompanyPay: deposit.setDepositOriginCompanyPay,
    getCustomerService: () => other.getCustomerService(),
  }),
});

/** The member's wallets. */
export const FundContainer = createContainer({
  pick: ({ user, electron, tab }) => ({ ...tab, user, electron }),
  redux: ({ user, electron }) => ({ user, electron }),
  actions: { getUserInfo, onRefresh: refresh, recovery, refresh, searchHandlingFunds },
  values: shownPage,
  services: ({ deposit }) => ({ getWithDraw: () => deposit.getWithDraw() }),
});

/** Paying out. */
export const WithdrawalContainer = createContainer({
  // Three slices become one flat store: a name that two of them share comes from the later one,
  // `depositReducer` before `user` and `user` before `tab`. A field added to one slice can
  // therefore hide another's.
  pick: ({ tab, user, depositReducer }) => ({ ...tab, ...user, ...depositReducer }),
  actions: { changeToggleBank, changeToggleNoMoney, getUserAssert, getUserInfo, jumpWithTab, recovery },
  values: shownPage,
  services: ({ deposit, other }) => ({
    getWithDraw: () => deposit.getWithDraw(),
    getWithdrawalFee: deposit.getWithdrawFee,
    setSubmitWithdraw: deposit.setSubmitWithdraw,
    getCustomerService: () => other.getCustomerService(),
  }),
});

/** What of the member's deposits still has to be bet. */
export const AuditContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ timezone: user.timezone }),
  // The log is asked for with an empty object: no condition goes along, whatever the page passes.
  services: ({ deposit }) => ({ getAuditLog: () => deposit.getAuditLog({}) }),
});
