import type { LoginBody } from '@/api/types';
import { finishSignIn } from '@/common/unit/account/finishSignIn';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { t } from '@/core/i18n/i18n';
import { loginFn } from '@/store/actions/sessionActions';
import { currentStore } from '@/store/currentStore';

/** What the site wants to know from a member who signs in from an unusual place or device. */
export interface Proof {
  realName: string;
  aCaptcha: string;
  token?: string;
}

/**
 * Repeats the attempt that was refused, with the proof. Resolves to what the site says; to nothing when it doesn't
 * answer. After a yes the member is in, as after any sign-in.
 */
export async function verifyNameSubmit(proof: Proof): Promise<LoginBody | undefined> {
  const { keepPwd, ...attempt } = credentials.refused ?? {
    ...(await credentials.remembered()),
    keepPwd: true,
  };
  const heard: { answer?: LoginBody } = {};
  const hear = (answer: LoginBody) => {
    heard.answer = answer;
  };
  await currentStore().dispatch(loginFn({ param: { ...attempt, ...proof }, successFn: hear, failFn: hear }));
  const { answer } = heard;
  if (!answer?.success) return answer;
  // The lobby looks for it as soon as it knows of the member. It goes with the next sweep.
  void CacheTool.set('fromLogin', true, 1);
  const { username = '', password } = attempt;
  const member = await finishSignIn({ keep: { username, password, keepPwd } });
  if (member) return answer;
  return { success: false, message: t('view.container.account.login.connectionTimeout') };
}
