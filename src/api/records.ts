import type { Fields } from '@/core/http/types';
import { gameApi, mobileApi } from './apiPaths';
import { form, http } from './method';

export const records = {
  getBettingRecords: form(mobileApi.mine.bettingRecords),
  getDetail: (params?: Fields) => http.ajaxGet(gameApi.gameOrder.getDetailV2, params),
  getGameDetailLinkV2: (params?: Fields) => http.ajaxGet(gameApi.gameOrder.getGameDetailLinkV2, params),
  getTransactionRecords: form(mobileApi.mine.transactionRecords),
  getTransactionRecordsDetail: form(mobileApi.mine.transactionRecordsDetail),
  getTransactionTypes: form(mobileApi.mine.getTransactionTypes),
};
