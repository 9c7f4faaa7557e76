import { HttpApiMap } from '@/api/HttpApiMap';
import { latestWins } from '@/core/latestWins';
import { CAPTCHA_TYPES } from '../actionTypes';
import { deferred } from '../deferred';
import type { CaptchaState } from '../slices/captchaReducer';

export const updateCaptcha = (fields: Partial<CaptchaState>) => ({
  type: CAPTCHA_TYPES.CAPTCHA_UPDATE,
  payload: { ...fields },
});

/** Asks the captcha on screen to fetch another. */
export const refreshCaptcha = (flag: boolean) => updateCaptcha({ refreshCaptchaType: flag });

interface CaptchaRequest {
  /** The form that the captcha guards, such as "login". */
  type?: string;
  successCallback?: () => void;
  failCallback?: (refusal: { message?: string }) => void;
  errorCallback?: (failure: { error: unknown }) => void;
}

/** The forms share one captcha: a late one must not replace that of the form opened since. */
const question = latestWins();

/** Fetches a form's captcha. Resolves to false when no answer came. */
export const captchaInit = ({ type, successCallback, failCallback, errorCallback }: CaptchaRequest = {}) =>
  deferred(
    async (dispatch) => {
      const isLatest = question();
      const answer = await HttpApiMap.account.getCaptchaInit(type ? { type } : undefined);
      if (!answer) return false;
      const { code, data, message, isOpenCaptcha = false } = answer;
      // The server writes this success now as "0", now as "00".
      if (Number.parseInt(String(code), 10) !== 0) {
        failCallback?.({ message });
      } else if (data) {
        const captcha: Partial<CaptchaState> = {
          captchaData: { ...data.captchaData, randomKey: data.randomKey ?? '' },
          captchaType: String(data.captchaType ?? '2'),
          isOpenCaptcha,
          verifyResult: undefined,
        };
        if (isLatest()) dispatch({ type: CAPTCHA_TYPES.CAPTCHA_INIT, payload: captcha });
        successCallback?.();
      }
      return undefined;
    },
    (error) => errorCallback?.({ error }),
  );
