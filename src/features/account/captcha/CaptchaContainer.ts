import { createContainer } from '@/containers/createContainer';
import type { Fields } from '@/core/http/types';
import { captchaInit, refreshCaptcha, updateCaptcha } from '@/store/actions/captchaActions';
import type { CaptchaState } from '@/store/slices/captchaReducer';

interface Callbacks {
  successCallback?: () => void;
  failCallback?: (refusal: { message?: string }) => void;
  errorCallback?: () => void;
}

interface Verification extends Callbacks {
  param: Fields;
}

/** Where the store keeps the kind of captcha of a form with one of its own, and whether it is asked for. */
const OTHER_FORMS: Record<string, [kind: keyof CaptchaState, isOpen: keyof CaptchaState]> = {
  register: ['registerCaptchaType', 'isRegisterOpenCaptcha'],
  forgetPassword: ['forgetCaptchaType', 'isForgetOpenCaptcha'],
};

/** Binds the captcha panel that a form hosts; `type` says which form. */
export const CaptchaContainer = createContainer({
  pick: ({ captchaReducer }) => ({
    captchaData: captchaReducer.captchaData,
    captchaType: captchaReducer.captchaType,
    isOpenCaptcha: captchaReducer.isOpenCaptcha,
    verifyResult: captchaReducer.verifyResult,
    refreshCaptchaType: captchaReducer.refreshCaptchaType,
  }),
  actions: { captchaInit, updateCaptcha, refreshCaptcha },
  values: (_, { type }: { type: string }) => ({ type }),
  services: ({ account }, live) => {
    const handleCaptchaInit = async (callbacks?: Callbacks) => {
      await live().captchaInit({ ...callbacks, type: live().type });
    };
    /** A puzzle can be tried once: whoever fails hears of it when there is a new one. */
    const refuse = (successCallback: () => void) => {
      live().updateCaptcha({ verifyResult: 'fail' });
      return handleCaptchaInit({ successCallback });
    };
    return {
      handleCaptchaInit,
      check: account.setCaptchaCheck,
      /** Sends what the member made of the puzzle. The callbacks need an answer; the promise ends without one too. */
      async handleCaptchaVerify({ param, successCallback, failCallback, errorCallback }: Verification) {
        try {
          const answer = await account.setCaptchaCheck({ ...param });
          if (!answer) return;
          if (answer.data) {
            live().updateCaptcha({ verifyResult: 'success' });
            successCallback?.();
          } else {
            await refuse(() => failCallback?.({ message: answer.message }));
          }
        } catch {
          await refuse(() => errorCallback?.());
        }
      },
      /** Asks whether a form wants a captcha, and which, without opening the panel. */
      async init(type: string, terminal = '') {
        const answer = await account.getCaptchaInit({ type, terminal });
        if (!answer) return undefined;
        const [kind, isOpen] = (terminal === 'pc' && OTHER_FORMS[type]) || ['captchaType', 'isOpenCaptcha'];
        live().updateCaptcha({
          [kind]: String(answer.data?.captchaType ?? ''),
          [isOpen]: Boolean(answer.isOpenCaptcha),
        });
        return answer;
      },
    };
  },
});
