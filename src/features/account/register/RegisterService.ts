import type { RegisterInfo } from '@/api/account';
import { showSuccess } from '@/common/components/form/showSuccess';
import { CacheTool } from '@/core/cache/CacheTool';
import { SidTool } from '@/core/cache/SidTool';
import { createStep } from '@/core/createStep';
import { credentials, type SignInAttempt } from '@/core/credentials';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { captchaInit } from '@/store/actions/captchaActions';
import { currentStore } from '@/store/currentStore';
import { renameLeftover } from '@/store/gameMoney';
import { isPuzzle } from '../captcha/puzzle';
import { LoginService } from '../login/LoginService';
import type { SignInEnd } from '../signIn';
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
  /** What the new member signs in with. */
  attempt: Omit<SignInAttempt, 'keepPwd'>;
  /** The next try needs another code from a picture. */
  onCaptcha: () => void;
}

/** What belongs to the site and the phone. The rest is an earlier member's. */
const KEPT = [
  'sitesConfig',
  'showOneTimes',
  'showTransferOneTimes',
  'voiceChecked',
  'gameList',
  'matchList',
  'mainIndex',
  'carouse',
  'announcement',
  'lang',
  'liveRoomData',
  'giftEffectChecked',
  'rideEffectChecked',
  // An earlier member's money may still be at a provider: it is collected when they are here again.
  'inGame',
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
   * Registers, then signs the new member in. Resolves to what came of the sign-in, or to nothing when nobody was
   * registered, once the member has read of it; until then a second registration is turned away without a word.
   */
  async submitFn(
    { setSubmit }: Pick<Calls, 'setSubmit'>,
    { body, isGuest, attempt, onCaptcha }: Registration,
  ): Promise<SignInEnd | undefined> {
    if (isRegistering) return undefined;
    isRegistering = true;
    try {
      const answer = await send(() => setSubmit(withoutTrunkZero(body), isGuest), {
        seconds: 1,
        onRefused: ({ data }) => {
          const { dispatch, getState } = currentStore();
          if (data?.isOpenCaptcha) onCaptcha();
          // Sites may want a code and a puzzle at once, and each puzzle opens the form once.
          if (!data?.isOpenCaptcha || isPuzzle(getState().captchaReducer.captchaType)) {
            void dispatch(captchaInit({ type: 'register' }));
          }
        },
      });
      if (!answer) return undefined;
      await showSuccess(t('view.container.account.register.registeredSuccessfully'), 1);
      if (isGuest) await renameLeftover(body['sysUser.username']);
      // Not a moment earlier: a guest's lobby goes on asking, and without a session it would be sent to the sign-in.
      await CacheTool.clearAll([...KEPT, ...(await credentials.lockEntries())]);
      await SidTool.clear();
      await credentials.rememberName(body['sysUser.username']);
      return await LoginService.submit({ ...attempt, keepPwd: false }, { randomKey: body.randomKey });
    } finally {
      isRegistering = false;
    }
  },
};
