import { createContainer } from '@/containers/createContainer';
import type { Fields } from '@/core/http/types';
import { captchaInit, refreshCaptcha, updateCaptcha } from '@/store/actions/captchaActions';
import type { Outcome } from '@/store/outcome';
import type { CaptchaState } from '@/store/slices/captchaReducer';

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
    const handleCaptchaInit = () => live().captchaInit({ type: live().type });
    return {
      handleCaptchaInit,
      check: account.setCaptchaCheck,
      /**
       * Sends what the member made of the puzzle. A puzzle can be tried once: a refusal comes when there is a new one.
       */
      async handleCaptchaVerify({ param }: { param: Fields }): Promise<Outcome> {
        const answer = await account.setCaptchaCheck({ ...param });
        if (!answer) return { kind: 'noAnswer' };
        live().updateCaptcha({ verifyResult: answer.data ? 'success' : 'fail' });
        if (answer.data) return { kind: 'done', data: undefined };
        await handleCaptchaInit();
        return { kind: 'refused', message: answer.message };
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
