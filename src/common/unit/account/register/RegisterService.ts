import type { RegisterInfo } from '@/api/account';
import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { credentials } from '@/core/credentials';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { captchaInit } from '@/store/actions/captchaActions';
import { currentStore } from '@/store/currentStore';
import { describeForm, type RegisterFormSetup } from './describeForm';
import type { RegisterBody } from './registerBody';

/** The page's container has them. */
interface Calls {
  getRegisterForm(): Promise<ApiEnvelope<RegisterInfo> | undefined>;
  setSubmit(body: object, isGuest: boolean): Promise<ApiEnvelope<{ isOpenCaptcha?: boolean }> | undefined>;
}

interface Registration {
  body: RegisterBody & { randomKey: string; requiredJson: string };
  /** A guest keeps the account and makes it a member's. */
  isGuest: boolean;
  /** The next try needs another code from a picture. */
  onCaptcha: () => void;
  /** Signs the new member in. */
  signIn: () => Promise<unknown>;
}

/** What belongs to the site and the phone. The rest is an earlier member's. */
const KEPT = [
  'sitesConfig',
  'showOneTimes',
  'showTransferOneTimes',
  'voiceChecked',
  'gameList',
  'mainIndex',
  'carouse',
  'announcement',
  'lang',
  'liveRoomData',
  'giftEffectChecked',
  'rideEffectChecked',
];

/** Numbers in Viet Nam are written with a zero that has no place behind the area code. */
function withoutTrunkZero(body: Registration['body']): Registration['body'] {
  const number = body['phone.contactValue'];
  const isRedundant = body.phoneAreaCode === '+84' && number.startsWith('0');
  return isRedundant ? { ...body, 'phone.contactValue': number.slice(1) } : body;
}

const ask = createStep();
const send = createStep();
let isRegistering = false;

export const RegisterService = {
  /** The form as the site wants it; nothing once the member has been told why there is none. */
  async fetch({ getRegisterForm }: Pick<Calls, 'getRegisterForm'>): Promise<RegisterFormSetup | undefined> {
    const answer = await ask(getRegisterForm);
    return answer?.data && describeForm(answer.data);
  },

  /**
   * Registers and signs in. It resolves when all of it has ended, whatever came of it; until then a second
   * registration is turned away without a word.
   */
  async submitFn(
    { setSubmit }: Pick<Calls, 'setSubmit'>,
    { body, isGuest, onCaptcha, signIn }: Registration,
  ): Promise<void> {
    if (isRegistering) return;
    isRegistering = true;
    try {
      const answer = await send(() => setSubmit(withoutTrunkZero(body), isGuest), {
        seconds: 1,
        onRefused: ({ data }) => {
          if (data?.isOpenCaptcha) onCaptcha();
          else void currentStore().dispatch(captchaInit({ type: 'register' }));
        },
      });
      if (!answer) return;
      await CacheTool.clearAll(KEPT);
      await credentials.rememberName(body['sysUser.username']);
      AppToast.success(t('view.container.account.register.registeredSuccessfully'), 1);
      await signIn();
    } finally {
      isRegistering = false;
    }
  },
};
