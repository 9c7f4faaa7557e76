import type { ApiEnvelope } from '@/core/http/types';
import { gameApi, mobileApi } from './apiPaths';
import { form, MOVES_MONEY, query } from './method';
import type { HandlingFunds, Id, MemberRecord, UserAssets } from './types';

/** The member's record and where the member's money is. */
export const userInfo = {
  getUserInfo: form<ApiEnvelope<MemberRecord>>(mobileApi.user.getUserInfo),
  getUserAssert: form<ApiEnvelope<UserAssets>>(mobileApi.user.getUserAssert),
  getSearchHandlingFunds: form<HandlingFunds>(mobileApi.fund.searchHandlingFunds),
  getNoAutoTransferInfo: form(mobileApi.user.getNoAutoTransferInfo),
  setReconnectTransfer: form(mobileApi.user.reconnectTransfer),
  setRefresh: query(mobileApi.user.refresh),
  setRefreshApi: form(mobileApi.user.refreshApi),
  /** Brings the money back from one provider, or from all when none is named. */
  setRecovery: form<ApiEnvelope, { 'search.apiId'?: Id }>(mobileApi.fund.recovery, MOVES_MONEY),
  getApiBalances: form(gameApi.transfer.getApiBalances),
  setTransfersMoney: form(gameApi.transfer.transfersMoney, MOVES_MONEY),
};
