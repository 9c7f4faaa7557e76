import type { ApiEnvelope, Fields } from '@/core/http/types';
import { gameApi, mobileApi } from './apiPaths';
import { form, http } from './method';
import type { Amount, Id, Paging } from './types';

/** The member's bets and the movements of the member's money. */
export const records = {
  getBettingRecords: form<ApiEnvelope<BettingRecordAnswer>, BettingQuery>(mobileApi.mine.bettingRecords),
  getDetail: (params?: Fields) => http.ajaxGet(gameApi.gameOrder.getDetailV2, params),
  getGameDetailLinkV2: (params?: Fields) => http.ajaxGet(gameApi.gameOrder.getGameDetailLinkV2, params),
  getTransactionRecords: form<ApiEnvelope<FundRecordAnswer>, FundQuery>(mobileApi.mine.transactionRecords),
  getTransactionRecordsDetail: form<ApiEnvelope<FundRecordDetail>, { searchId: Id }>(
    mobileApi.mine.transactionRecordsDetail,
  ),
  /** The types' names by their codes. */
  getTransactionTypes: form<ApiEnvelope<Record<string, string>>>(mobileApi.mine.getTransactionTypes),
};

export interface BettingQuery extends Paging {
  isShowStatistics?: boolean;
  'search.beginBetTime': string;
  'search.endBetTime': string;
}

export interface BettingRecordAnswer {
  list?: BettingRecordRow[];
  totalSize?: number;
  statisticsData?: { single?: Amount; profit?: Amount; effective?: Amount; totalSize?: number };
  /** The earliest day that may be asked for. */
  minDate?: number | string;
}

export interface BettingRecordRow {
  id: Id;
  /** The bet's page; it holds a query already. */
  url: string;
  apiName?: string;
  gameName?: string;
  betTime?: number;
  singleAmount?: Amount;
  profitAmount?: Amount;
  orderState?: 'pending_settle' | 'settle' | 'cancel' | (string & {});
}

export interface FundQuery extends Paging {
  /** "" for all. */
  'search.transactionType': string;
  'search.beginCreateTime': string;
  'search.endCreateTime': string;
}

export interface FundRecordAnswer {
  fundListApps?: FundRecordRow[];
  totalCount?: number;
  withdrawSum?: Amount;
  transferSum?: Amount;
  sumPlayerMap?: { recharge?: Amount; withdraw?: Amount; favorable?: Amount; rakeback?: Amount };
  minDate?: number | string;
}

export interface FundRecordRow {
  id: Id;
  createTime: number;
  transactionType: string;
  transactionTypeName?: string;
  transactionWay?: string;
  /** A minus stands before money that left. */
  transactionMoney?: string;
  status?: string;
  statusName?: string;
  bitAmount?: Amount;
  bankCode?: string;
  diamondValue?: Amount;
  walletType?: string;
}

export interface FundRecordDetail extends Omit<FundRecordRow, 'id' | 'transactionMoney'> {
  transactionTitle?: string;
  transactionNo?: string;
  transactionWayName?: string;
  transactionMoney?: Amount;
  bankUrl?: string;
  bankCodeName?: string;
  customBankName?: string;
  realName?: string;
  account?: string;
  digiccyProtocol?: string;
  bankOrder?: string;
  digiccyExchangeRate?: string;
  diamondRate?: number;
  rechargeAmount?: Amount;
  rechargeTotalAmount?: Amount;
  withdrawMoney?: Amount;
  /** A minus marks a charged fee. */
  poundage?: Amount;
  administrativeFee?: Amount;
  deductFavorable?: Amount;
  transferOut?: string;
  transferInto?: string;
}
