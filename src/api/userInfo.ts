import { gameApi, mobileApi } from './apiPaths';
import { form, query } from './method';

export const userInfo = {
  getUserInfo: form(mobileApi.user.getUserInfo),
  getUserAssert: form(mobileApi.user.getUserAssert),
  getSearchHandlingFunds: form(mobileApi.fund.searchHandlingFunds),
  getNoAutoTransferInfo: form(mobileApi.user.getNoAutoTransferInfo),
  setReconnectTransfer: form(mobileApi.user.reconnectTransfer),
  setRefresh: query(mobileApi.user.refresh),
  setRefreshApi: form(mobileApi.user.refreshApi),
  setRecovery: form(mobileApi.fund.recovery),
  getApiBalances: form(gameApi.transfer.getApiBalances),
  setTransfersMoney: form(gameApi.transfer.transfersMoney),
};
