import type { ApiEnvelope, CallOptions } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form, query } from './method';
import type { Outcome } from './types';

/** What a member does once: after a missing answer their record tells whether it was done, and the form says so. */
const ONCE: CallOptions = { tellsNoAnswer: true };

/** Passwords, the phone, and the accounts that money is paid out to. */
export const security = {
  getFindUserPhone: form<ApiEnvelope<{ encryptedId: string; phone: string }>, { username: string }>(
    mobileApi.forgetPass.findUserPhone,
  ),
  setSendFindPasswordPhone: form<ApiEnvelope, { encryptedId: string }>(
    mobileApi.forgetPass.sendFindPasswordPhone,
  ),
  setCheckPhoneCode: form<ApiEnvelope, { phone: string; code: string }>(mobileApi.forgetPass.checkPhoneCode),
  setFindLoginPassword: form<ApiEnvelope, { username: string; newPassword: string }>(
    mobileApi.forgetPass.findLoginPassword,
  ),
  /** "1" when the site can reach its members by phone. */
  getOpenFindByPhone: form<ApiEnvelope<string>>(mobileApi.forgetPass.openFindByPhone),
  getFindWay: query(mobileApi.forgetPass.findWay),
  checkedAnswer: form(mobileApi.forgetPass.checkedAnswer),
  setRealName: form<ApiEnvelope, { realName: string }>(mobileApi.security.setRealName, ONCE),
  setVerifyRealNameForApp: form<RealNameCheck>(mobileApi.security.verifyRealNameForApp),
  setUpdateLoginPassword: form<ApiEnvelope<{ remindTimes?: number }>, LoginPasswordChange>(
    mobileApi.security.updateLoginPassword,
  ),
  setUpdateSecurityPassword: form<ApiEnvelope<SecurityPasswordRefusal>, SecurityPasswordChange>(
    mobileApi.security.updateSecurityPassword,
    ONCE,
  ),
  setUpdateUserPhone: form<ApiEnvelope, PhoneChange>(mobileApi.security.updateUserPhone, ONCE),
  setUpdateUserPhoneSendPhoneCode: form(mobileApi.security.sendPhoneCode),
  getOpenCaptcha: query<ApiEnvelope<{ isOpenSecpwdCaptcha?: boolean }>>(mobileApi.security.getOpenCaptcha),
  setSubmitBankCard: form(mobileApi.security.submitBankCard, ONCE),
  setSubmitBtcCard: form(mobileApi.security.submitBtcCard, ONCE),
  bindingThirdPartyLogin: form(mobileApi.security.bindingThirdPartyLogin),
};

/** Accepted with `success` and no code; the session's token then stands in the response headers. */
export interface RealNameCheck extends ApiEnvelope<{ token?: string }>, Outcome {}

export interface LoginPasswordChange {
  realName: string;
  password: string;
  newPassword: string;
  code: string;
}

export interface SecurityPasswordChange {
  realName: string;
  /** Missing while none is set. */
  originPwd?: string;
  pwd1: string;
  pwd2: string;
  code: string;
}

export interface SecurityPasswordRefusal {
  /** Tries left. */
  remindTimes?: number;
  isOpenCaptcha?: boolean;
  captChaUrl?: string;
}

export interface PhoneChange {
  'search.contactValue': string;
  code: string;
  oldPhone: string;
  phoneAreaCode: string;
}
