import { mobileApi } from './apiPaths';
import { form, query } from './method';

export const security = {
  getFindUserPhone: form(mobileApi.forgetPass.findUserPhone),
  setSendFindPasswordPhone: form(mobileApi.forgetPass.sendFindPasswordPhone),
  setCheckPhoneCode: form(mobileApi.forgetPass.checkPhoneCode),
  setFindLoginPassword: form(mobileApi.forgetPass.findLoginPassword),
  getOpenFindByPhone: form(mobileApi.forgetPass.openFindByPhone),
  getFindWay: query(mobileApi.forgetPass.findWay),
  checkedAnswer: form(mobileApi.forgetPass.checkedAnswer),
  setRealName: form(mobileApi.security.setRealName),
  setVerifyRealNameForApp: form(mobileApi.security.verifyRealNameForApp),
  setUpdateLoginPassword: form(mobileApi.security.updateLoginPassword),
  setUpdateSecurityPassword: form(mobileApi.security.updateSecurityPassword),
  setUpdateUserPhone: form(mobileApi.security.updateUserPhone),
  setUpdateUserPhoneSendPhoneCode: form(mobileApi.security.sendPhoneCode),
  getOpenCaptcha: query(mobileApi.security.getOpenCaptcha),
  setSubmitBankCard: form(mobileApi.security.submitBankCard),
  setSubmitBtcCard: form(mobileApi.security.submitBtcCard),
  bindingThirdPartyLogin: form(mobileApi.security.bindingThirdPartyLogin),
};
