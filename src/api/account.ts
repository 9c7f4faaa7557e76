/*
 * Ties the paths for signing in and signing up to functions that send them and type their answers.
 * Most entries are prepared once from a path by `query`, `form`, `json` or `ownForm`. The rest
 * call `http` themselves, for instance to fix a field, add a header or choose the parts of the
 * answer. Logins ask for the headers as well as the body, because a new session token arrives
 * there.
 */
import type { ApiEnvelope, CallCache, CallOptions, Fields, ReturnPart } from '@/core/http/types';
import { acenterApi, mobileApi } from './apiPaths';
import { form, http, json, ownForm, query, UNASKED } from './method';
import type { AreaCode, GuestLoginAnswer, LoginAnswer, Outcome } from './types';

/**
 * Callers take the answer apart by position, as `[body, headers, status]`, so this order must
 * stay.
 */
const WHOLE_ANSWER: ReturnPart[] = ['data', 'headers', 'status'];

/** Signing in, signing up, the captchas on the way, and where a member came from. */
export const account = {
  getHttpCookie: query(mobileApi.index.getHttpCookie, UNASKED),
  getCaptchaInit: form<CaptchaInit, { type: string; terminal?: string }>(
    mobileApi.index.captchaInit,
    UNASKED,
  ),
  setCaptchaCheck: json<ApiEnvelope<boolean>>(mobileApi.index.captchaCheck),
  getLoginInit: () =>
    http.ajaxPost<ApiEnvelope<{ isOpenCaptcha?: boolean }>>(
      mobileApi.login.getLoginInit,
      { type: 'login' },
      UNASKED,
    ),
  // `deviceNo` is spread in last and wins over an entry of that name in `headers`. The answer is a
  // pair, body and headers.
  setGuestLogin: (params: Fields, deviceNo: string, headers?: Record<string, string>) =>
    http.ajaxPost<GuestLoginAnswer>(mobileApi.login.guestLogin, params, {
      opts: { headers: { ...headers, deviceNo } },
      returnDataType: ['data', 'headers'],
    }),
  // `options` comes last: `{ opts: {} }` keeps the three parts, while a `returnDataType` of the
  // caller's own replaces them and changes what the answer holds.
  setLogin: (params: Fields, options?: CallOptions) =>
    http.ajaxPost<LoginAnswer>(mobileApi.login.login, params, { returnDataType: WHOLE_ANSWER, ...options }),
  setAutoLogin: (params: Fields) =>
    http.ajaxPost<LoginAnswer>(mobileApi.login.autoLogin, params, { returnDataType: WHOLE_ANSWER }),
  setLogout: (options?: CallOptions) => http.ajaxPost<Outcome>(mobileApi.login.logout, {}, options),
  setUnionLogin: form(mobileApi.login.unionLogin),
  // `type` follows the spread, so a caller's `{ type: 'other' }` still goes out as "register".
  getRegisterInfo: (params?: Fields, options?: CallOptions, cache?: CallCache) =>
    http.ajaxPost<ApiEnvelope<RegisterInfo>>(
      mobileApi.register.getRegisterInfo,
      { ...params, type: 'register' },
      options,
      cache,
    ),
  /** `value` is HTML. */
  getTerms: form<ApiEnvelope<{ value?: string }>>(mobileApi.register.terms),
  setSendPhoneCode: form<ApiEnvelope, { phone: string; phoneAreaCode: string }>(
    mobileApi.register.sendPhoneCode,
  ),
  setRegisterSave: form<ApiEnvelope<{ isOpenCaptcha?: boolean }>>(mobileApi.register.registerSave),
  setGuestToFormal: form<ApiEnvelope<{ isOpenCaptcha?: boolean }>>(mobileApi.register.guestToFormal),
  loginSwitchCheck: query<ApiEnvelope<SocialSwitches>>(mobileApi.login.loginSwitchCheck, UNASKED),
  getThirdParam: query<ApiEnvelope<SocialParams>>(mobileApi.login.getThirdParam),
  fbVerify: query(mobileApi.register.fbVerify),
  googleVerify: query(mobileApi.register.googleVerify),
  loginIsOpenRegister: query(mobileApi.login.loginIsOpenRegister),
  agentRegisterDoCreate: query(acenterApi.register.agentRegisterDoCreate),
  // JSON unless `isJson` is false, which sends a form. It is the fourth argument, so options and
  // cache must be filled in to reach it.
  agentRegister: (params?: Fields, options?: CallOptions, cache?: CallCache, isJson = true) =>
    http._ajaxPost(acenterApi.register.agentRegister, params, options, cache, isJson),
  bindIpToTrackingId: ownForm(mobileApi.register.bindIpToTrackingId),
  bindUserToTrackingId: ownForm(mobileApi.register.bindUserToTrackingId),
};

export interface CaptchaInit
  extends ApiEnvelope<{ captchaType?: number | string; randomKey?: string; captchaData?: CaptchaPuzzle }> {
  /**
   * Sits on the envelope itself here, whereas `getLoginInit` types it inside the envelope's
   * content.
   */
  isOpenCaptcha?: boolean;
}

/** Sizes and places are in pixels of the picture. */
export interface CaptchaPuzzle {
  imageWidth?: number;
  imageHeight?: number;
  target?: string;
  slider?: string;
  cutWidth?: number;
  cutHeight?: number;
  randomY?: number;
  clickWordList?: string[];
  checkNum?: number;
}

export interface RegisterInfo {
  field: { id: number; name: string }[];
  requiredJson: string[];
  selectOption?: Record<string, { text: string; value: string }[]>;
  signUpDataMap?: unknown;
  params?: {
    phoneRegTip?: string;
    timezone?: string;
    minDate?: number | string;
    maxDate?: number | string;
  };
  areaCodes?: AreaCode[];
  /** A phone number must be confirmed by a text message. */
  isPhone?: boolean;
}

/**
 * A missing switch is undefined, so a plain truth test treats it like one that is off.
 */
export interface SocialSwitches {
  googleLoginStatus?: boolean;
  fbLoginStatus?: boolean;
  zaloLoginStatus?: boolean;
}

interface SocialParam {
  clientIDParam?: string;
  redirectURL?: string;
}

export interface SocialParams {
  fbLoginParam?: SocialParam;
  googleLoginParam?: SocialParam & { clientSecretParam?: string };
}
