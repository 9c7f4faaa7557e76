import type { CallCache, CallOptions, Fields, ReturnPart } from '@/core/http/types';
import { acenterApi, mobileApi } from './apiPaths';
import { form, http, json, ownForm, query } from './method';
import type { GuestLoginAnswer, LoginAnswer, Outcome } from './types';

const WHOLE_ANSWER: ReturnPart[] = ['data', 'headers', 'status'];

export const account = {
  getHttpCookie: query(mobileApi.index.getHttpCookie),
  getCaptchaInit: form(mobileApi.index.captchaInit),
  setCaptchaCheck: json(mobileApi.index.captchaCheck),
  getLoginInit: () => http.ajaxPost(mobileApi.login.getLoginInit, { type: 'login' }),
  setGuestLogin: (params: Fields, deviceNo: string, headers?: Record<string, string>) =>
    http.ajaxPost<GuestLoginAnswer>(mobileApi.login.guestLogin, params, {
      opts: { headers: { ...headers, deviceNo } },
      returnDataType: ['data', 'headers'],
    }),
  setLogin: (params: Fields, options?: CallOptions) =>
    http.ajaxPost<LoginAnswer>(mobileApi.login.login, params, { returnDataType: WHOLE_ANSWER, ...options }),
  setAutoLogin: (params: Fields) =>
    http.ajaxPost<LoginAnswer>(mobileApi.login.autoLogin, params, { returnDataType: WHOLE_ANSWER }),
  setLogout: () => http.ajaxPost<Outcome>(mobileApi.login.logout),
  setUnionLogin: form(mobileApi.login.unionLogin),
  getRegisterInfo: (params?: Fields, options?: CallOptions, cache?: CallCache) =>
    http.ajaxPost(mobileApi.register.getRegisterInfo, { ...params, type: 'register' }, options, cache),
  getTerms: form(mobileApi.register.terms),
  setSendPhoneCode: form(mobileApi.register.sendPhoneCode),
  setRegisterSave: form(mobileApi.register.registerSave),
  setGuestToFormal: form(mobileApi.register.guestToFormal),
  loginSwitchCheck: query(mobileApi.login.loginSwitchCheck),
  getThirdParam: query(mobileApi.login.getThirdParam),
  fbVerify: query(mobileApi.register.fbVerify),
  googleVerify: query(mobileApi.register.googleVerify),
  loginIsOpenRegister: query(mobileApi.login.loginIsOpenRegister),
  agentRegisterDoCreate: query(acenterApi.register.agentRegisterDoCreate),
  agentRegister: (params?: Fields, options?: CallOptions, cache?: CallCache, isJson = true) =>
    http._ajaxPost(acenterApi.register.agentRegister, params, options, cache, isJson),
  bindIpToTrackingId: ownForm(mobileApi.register.bindIpToTrackingId),
  bindUserToTrackingId: ownForm(mobileApi.register.bindUserToTrackingId),
};
