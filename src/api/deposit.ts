import type { ApiEnvelope, Fields } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form, http, query } from './method';
import type { WithdrawalInfo } from './types';

export const deposit = {
  getWithDraw: form<ApiEnvelope<WithdrawalInfo>>(mobileApi.fund.getWithDraw),
  getWithdrawFee: form(mobileApi.fund.withdrawFee),
  setSubmitWithdraw: form(mobileApi.fund.submitWithdraw),
  getAuditLog: query(mobileApi.fund.getAuditLog),
  getDepositOriginInit: form(mobileApi.deposit.index),
  getDepositOriginChannel: (code: string, params?: Fields) =>
    http.ajaxPost<ApiEnvelope<Fields>>(`${mobileApi.deposit.root}${code}`, params),
  getDepositOriginSeachSale: form(mobileApi.deposit.seachSale),
  getDigiccyrQrcode: query(mobileApi.deposit.digiccyrQrcode),
  getConfirmBindingBankcard: form(mobileApi.deposit.confirmBindingBankcard),
  setDepositOriginBitCoinPay: form(mobileApi.deposit.bitcoinPay),
  setDepositOriginOnlinePay: form(mobileApi.deposit.onlinePay),
  setDepositOriginCompanyPay: form(mobileApi.deposit.companyPay),
  setDepositOriginElectronicPay: form(mobileApi.deposit.electronicPay),
  setDepositOriginScanPay: form(mobileApi.deposit.scanPay),
  setSaveProblemCollectionFn: form(mobileApi.deposit.saveProblemCollection),
  getRegisterAndGetLoginUrl: form(mobileApi.mine.registerAndGetLoginUrl),
  getPlayerBalance: form(mobileApi.mine.getPlayerBalance),
  unannounced: query(mobileApi.deposit.unannounced),
  announced: form(mobileApi.deposit.announced),
};
