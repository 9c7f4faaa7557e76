import { HttpApiMap } from '@/api/HttpApiMap';
import { latestWins } from '@/core/latestWins';
import { CAPTCHA_TYPES } from '../actionTypes';
import { deferred } from '../deferred';
import { done, noAnswer, type Outcome, refused } from '../outcome';
import type { CaptchaState } from '../slices/captchaReducer';

export const updateCaptcha = (fields: Partial<CaptchaState>) => ({
  type: CAPTCHA_TYPES.CAPTCHA_UPDATE,
  payload: { ...fields },
});

/** Asks the captcha on screen to fetch another. */
export const refreshCaptcha = (flag: boolean) => updateCaptcha({ refreshCaptchaType: flag });

/** The forms share one captcha: a late one must not replace that of the form opened since. */
const question = latestWins();

/** Fetches the captcha of a form, such as "login". */
export const captchaInit = ({ type }: { type?: string } = {}) =>
  deferred(
    async (dispatch): Promise<Outcome> => {
      const isLatest = question();
      const answer = await HttpApiMap.account.getCaptchaInit(type ? { type } : undefined);
      if (!answer) return noAnswer;
      const { code, data, isOpenCaptcha = false } = answer;
      // The server writes this success now as "0", now as "00".
      if (Number.parseInt(String(code), 10) !== 0) return refused(answer);
      if (!data) return noAnswer;
      const captcha: Partial<CaptchaState> = {
        captchaData: { ...data.captchaData, randomKey: data.randomKey ?? '' },
        captchaType: String(data.captchaType ?? '2'),
        isOpenCaptcha,
        verifyResult: undefined,
      };
      if (isLatest()) dispatch({ type: CAPTCHA_TYPES.CAPTCHA_INIT, payload: captcha });
      return done(undefined);
    },
    () => noAnswer,
  );
