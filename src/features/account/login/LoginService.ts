import type { RealNameCheck } from '@/api/security';
import type { LoginBody, MemberRecord } from '@/api/types';
import { showSuccess } from '@/common/components/form/showSuccess';
import { createStep } from '@/core/createStep';
import { credentials, type KeptSignIn, type SignInAttempt } from '@/core/credentials';
import type { ApiEnvelope, Fields } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import { device } from '@/platform/device';
import { captchaInit } from '@/store/actions/captchaActions';
import { touristLoginFn } from '@/store/actions/sessionActions';
import { openAbnormal } from '@/store/actions/userActions';
import { currentStore } from '@/store/currentStore';
import { AppTheme } from '@/theme/AppTheme';
import { isPuzzle } from '../captcha/puzzle';
import { finishSignIn } from '../finishSignIn';
import { type SignInEnd, signIn } from '../signIn';

/** One for all roads: nobody comes in twice at a time, whichever button or page they use. */
const step = createStep();

interface Told<End> {
  end: End;
  /** What the member reads, where no page that follows says it. */
  message?: string;
}

/** Gives what came of the call, or `otherwise` when another one is on its way. */
async function once<End>(call: () => Promise<Told<End>>, otherwise: End, veil = true): Promise<End> {
  let result = otherwise;
  const told = async () => {
    const { end, message } = await call();
    result = end;
    return { message };
  };
  await step(told, { accepts: ({ message }) => message === undefined, veil });
  return result;
}

const timedOut = () => t('view.container.account.login.connectionTimeout');
const unknown = () => t('view.local.error.errorToast');
const welcome = (seconds: number) => showSuccess(t('view.container.account.login.loginSuccessful'), seconds);

async function wordsFor(end: SignInEnd, usedPuzzle: boolean): Promise<string | undefined> {
  if (end.kind === 'noRecord') return timedOut();
  if (end.kind !== 'refused') return undefined;
  const { isOpenCaptcha, message, propMessages } = end.answer;
  const { dispatch, getState } = currentStore();
  // Sites may want a code and a puzzle at once, and each puzzle opens the form once.
  if (isOpenCaptcha && usedPuzzle && isPuzzle(getState().captchaReducer.captchaType)) {
    await dispatch(captchaInit());
  }
  return message || propMessages?.captcha || unknown();
}

/** Brings people in from the sign-in page. Each call ends when they have read what came of it. */
export const LoginService = {
  async submit(attempt: SignInAttempt, fields: Fields): Promise<SignInEnd> {
    void playMusic('normal');
    const call = async () => {
      const end = await signIn(attempt, { fields, onAccepted: AppToast.loading });
      return { end, message: await wordsFor(end, fields.randomKey !== undefined) };
    };
    // No veil while a social provider's page is still closing.
    const end = await once<SignInEnd>(call, { kind: 'noAnswer' }, !attempt.tpToken);
    if (end.kind === 'in') await welcome(1);
    if (end.kind === 'risk') {
      credentials.refused = attempt;
      currentStore().dispatch(openAbnormal(end.record));
    }
    return end;
  },

  /** Resolves to whether a guest is in. */
  async touristSubmit(): Promise<boolean> {
    const isIn = await once(async () => {
      await credentials.forgetPassword();
      await device.ready;
      const deviceNo = device.uniqueId();
      const guest = {
        deviceNo,
        recommendCode: LMSiteInfo().recommendUserInputCode,
        isSportApp: AppTheme.TEMPLATE_NAME === 'ko_ve',
      };
      const heard: { loaded?: ApiEnvelope<MemberRecord>; message?: string } = {};
      const welcomed = (member: ApiEnvelope<MemberRecord>) => {
        heard.loaded = member;
      };
      const refused = ({ message, propMessages }: Pick<LoginBody, 'message' | 'propMessages'> = {}) => {
        heard.message = message || propMessages?.captcha || unknown();
      };
      await currentStore().dispatch(touristLoginFn(guest, deviceNo, welcomed, refused));
      const { loaded, message } = heard;
      if (!loaded) return { end: false, message };
      const member = await finishSignIn({ loaded });
      return member ? { end: true } : { end: false, message: timedOut() };
    }, false);
    if (isIn) await welcome(1.5);
    return isIn;
  },

  /** Completes a sign-in that was held for the real name; a refusal may bring the token for the next try. */
  async actualNameSubmit(
    verify: () => Promise<RealNameCheck | undefined>,
    keep: KeptSignIn,
  ): Promise<{ isIn: boolean; token?: string }> {
    const result = await once<{ isIn: boolean; token?: string }>(
      async () => {
        const answer = await verify();
        if (!answer) return { end: { isIn: false } };
        if (!answer.success || answer.code) {
          return { end: { isIn: false, token: answer.data?.token }, message: answer.message || unknown() };
        }
        const member = await finishSignIn({ keep });
        return { end: { isIn: Boolean(member) }, message: member ? undefined : timedOut() };
      },
      { isIn: false },
    );
    if (result.isIn) await welcome(1);
    return result;
  },
};
