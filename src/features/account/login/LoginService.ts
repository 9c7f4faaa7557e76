import type { RealNameCheck } from '@/api/security';
import type { LoginBody } from '@/api/types';
import { showSuccess } from '@/common/components/form/showSuccess';
import { createStep } from '@/core/createStep';
import { credentials, type KeptSignIn, type SignInAttempt } from '@/core/credentials';
import type { Fields } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import { device } from '@/platform/device';
import { captchaInit } from '@/store/actions/captchaActions';
import { searchHandlingFunds } from '@/store/actions/fundActions';
import { unreadCount } from '@/store/actions/messageActions';
import { touristLoginFn } from '@/store/actions/sessionActions';
import { openAbnormal } from '@/store/actions/userActions';
import { currentStore } from '@/store/currentStore';
import { operatorHas } from '@/theme/operatorTraits';
import { isPuzzle } from '../captcha/puzzle';
import { finishSignIn } from '../finishSignIn';
import { type SignInEnd, signIn } from '../signIn';

/** One for all roads: nobody comes in twice at a time, whichever button or page they use. */
const step = createStep();

type NoAnswer = { kind: 'noAnswer' };

/**
 * Gives what came of the call; no answer also when another one is on its way. `wordsFor` says what the member reads of
 * it: "" is a refusal that the server gave no reason for, nothing is what a page that follows explains.
 */
async function once<End extends { kind: string }>(
  call: () => Promise<End>,
  wordsFor: (end: End) => string | undefined | Promise<string | undefined>,
  veil = true,
): Promise<End | NoAnswer> {
  const ends: End[] = [];
  const told = async () => {
    const end = await call();
    ends.push(end);
    return end.kind !== 'noAnswer' && { message: await wordsFor(end) };
  };
  await step(told, { accepts: ({ message }) => message === undefined, veil });
  return ends[0] ?? { kind: 'noAnswer' };
}

const timedOut = () => t('view.container.account.login.connectionTimeout');
const reasonIn = ({ message, propMessages }: LoginBody) => message || propMessages?.captcha || '';
const welcome = (seconds: number) => showSuccess(t('view.container.account.login.loginSuccessful'), seconds);

async function wordsFor(end: SignInEnd, usedPuzzle: boolean): Promise<string | undefined> {
  if (end.kind === 'noRecord') return timedOut();
  if (end.kind !== 'refused') return undefined;
  const { isOpenCaptcha } = end.answer;
  const { dispatch, getState } = currentStore();
  // Sites may want a code and a puzzle at once, and each puzzle opens the form once.
  if (isOpenCaptcha && usedPuzzle && isPuzzle(getState().captchaReducer.captchaType)) {
    await dispatch(captchaInit());
  }
  return reasonIn(end.answer);
}

/** Brings people in from the sign-in page. Each call ends when they have read what came of it. */
export const LoginService = {
  async submit(attempt: SignInAttempt, fields: Fields): Promise<SignInEnd> {
    void playMusic('normal');
    const end = await once<SignInEnd>(
      () => signIn(attempt, { fields, onAccepted: AppToast.loading }),
      (said) => wordsFor(said, fields.randomKey !== undefined),
      // No veil while a social provider's page is still closing.
      !attempt.tpToken,
    );
    if (end.kind === 'in') await welcome(1);
    if (end.kind === 'risk') {
      credentials.refused = attempt;
      currentStore().dispatch(openAbnormal(end.record));
    }
    return end;
  },

  /** Resolves to whether a guest is in. */
  async touristSubmit(): Promise<boolean> {
    const enter = async (): Promise<GuestEnd> => {
      await credentials.forgetPassword();
      await device.ready;
      const deviceNo = device.uniqueId();
      const guest = {
        deviceNo,
        recommendCode: LMSiteInfo().recommendUserInputCode,
        isSportApp: operatorHas('sportsSites'),
      };
      const end = await currentStore().dispatch(touristLoginFn(guest, deviceNo));
      if (end.kind !== 'done') return end;
      if (!(await finishSignIn({}))) return { kind: 'noRecord' };
      const { dispatch } = currentStore();
      void dispatch(unreadCount());
      void dispatch(searchHandlingFunds());
      return { kind: 'in' };
    };
    const { kind } = await once(enter, (end) => {
      if (end.kind === 'refused') return reasonIn(end.answer);
      return end.kind === 'noRecord' ? timedOut() : undefined;
    });
    if (kind === 'in') await welcome(1.5);
    return kind === 'in';
  },

  /** Completes a sign-in that was held for the real name. */
  async actualNameSubmit(
    verify: () => Promise<RealNameCheck | undefined>,
    keep: KeptSignIn,
  ): Promise<NameEnd> {
    const prove = async (): Promise<NameEnd> => {
      const answer = await verify();
      if (!answer) return { kind: 'noAnswer' };
      if (!answer.success || answer.code) {
        return { kind: 'refused', message: answer.message, token: answer.data?.token };
      }
      return { kind: (await finishSignIn({ by: keep })) ? 'in' : 'noRecord' };
    };
    const end = await once(prove, (said) => {
      if (said.kind === 'refused') return said.message ?? '';
      return said.kind === 'noRecord' ? timedOut() : undefined;
    });
    if (end.kind === 'in') await welcome(1);
    return end;
  },
};

type GuestEnd = { kind: 'in' | 'noRecord' } | { kind: 'refused'; answer: LoginBody } | NoAnswer;

/** What came of the real name. A refusal may bring the token for the next try. */
type NameEnd = { kind: 'in' | 'noRecord' } | { kind: 'refused'; message?: string; token?: string } | NoAnswer;
