import type { CaptchaPuzzle } from '@/api/account';
import { CAPTCHA_TYPES } from '../actionTypes';
import { createReducer, merge } from '../createReducer';

/** What the captchas of the sign-in, sign-up and password-recovery forms ask for. */
export interface CaptchaState {
  captchaData: CaptchaPuzzle & { randomKey?: string };
  isOpenCaptcha: boolean;
  captchaType: string;
  verifyResult?: unknown;
  isRegisterOpenCaptcha: boolean;
  registerCaptchaType: string;
  isForgetOpenCaptcha: boolean;
  forgetCaptchaType: string;
  /** The captcha on screen is asked to fetch another. */
  refreshCaptchaType: boolean;
}

const initialCaptcha: CaptchaState = {
  captchaData: {},
  isOpenCaptcha: false,
  captchaType: '',
  isRegisterOpenCaptcha: false,
  registerCaptchaType: '2',
  isForgetOpenCaptcha: false,
  forgetCaptchaType: '',
  refreshCaptchaType: false,
};

export const captchaReducer = createReducer(initialCaptcha, {
  [CAPTCHA_TYPES.CAPTCHA_INIT]: merge,
  [CAPTCHA_TYPES.CAPTCHA_UPDATE]: merge,
});
