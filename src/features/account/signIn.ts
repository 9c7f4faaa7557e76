import type { AbnormalLoginRecord, LoginBody, MemberRecord } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials, type KeptSignIn, type SignInAttempt } from '@/core/credentials';
import type { Fields } from '@/core/http/types';
import { loginFn } from '@/store/actions/sessionActions';
import { currentStore } from '@/store/currentStore';
import { finishSignIn } from './finishSignIn';

/** All that can come of an attempt to sign in. */
export type SignInEnd =
  | { kind: 'in'; member: MemberRecord }
  /** The site lets the member in once it has the account's real name. `by` is what they came with. */
  | { kind: 'held'; check: NameCheck; by: KeptSignIn }
  /** An old account that is taken over first, behind a captcha of its own. */
  | { kind: 'takeOver' }
  /** No member has bound this social account yet. */
  | { kind: 'unbound'; message?: string }
  /** Signed in from an unusual place or device: the lobby asks for more proof. */
  | { kind: 'risk'; record: AbnormalLoginRecord; message?: string }
  | { kind: 'refused'; answer: LoginBody }
  /** The site said yes, but the member's record could not be had: the session has ended again. */
  | { kind: 'noRecord' }
  | { kind: 'noAnswer' };

/** What goes back to the server with the real name. */
export interface NameCheck {
  'lm.token': string;
  tempPass?: string;
  'search.playerAccount'?: string;
}

interface Options {
  /** Sent along: the key of a passed captcha, or what else the site asked for. */
  fields?: Fields;
  /** The app signs the member in again by itself. */
  isAuto?: boolean;
  /** The site has said yes; the member's record is still to come. */
  onAccepted?: () => void;
}

function refusal(answer: LoginBody): SignInEnd {
  const { abnormal, message, propMessages } = answer;
  if (propMessages?.import) return { kind: 'takeOver' };
  if (abnormal?.error === 401) return { kind: 'unbound', message };
  // Other records open no panel in the lobby: the member then needs the server's words.
  if (abnormal?.abnormal) return { kind: 'risk', record: abnormal, message };
  return { kind: 'refused', answer };
}

/**
 * Signs a member in by name and password or by a social account, for every screen and for the start of the app.
 * It shows nothing: the caller says what the end means where it stands.
 */
export async function signIn(
  { keepPwd, ...attempt }: SignInAttempt,
  { fields, isAuto = false, onAccepted }: Options = {},
): Promise<SignInEnd> {
  const said = await currentStore().dispatch(
    loginFn({
      param: { ...attempt, ...fields },
      isAuto,
      // A puzzle whose key didn't go along is not spent, and may belong to a form of another kind.
      isCaptchaInit: fields?.randomKey !== undefined,
    }),
  );
  if (said.kind === 'noAnswer') return said;
  if (said.kind === 'refused') return refusal(said.answer);
  if (!isAuto) {
    void CacheTool.remove('WithdrawalCaptcha');
    void CacheTool.set('isOpenLogin', '0');
  }
  const { username = '', password, tpToken } = attempt;
  const by = { username, password, keepPwd };
  const token = said.answer.propMessages?.token;
  if (token) {
    const { password: tempPass, username: account } = said.answer;
    return { kind: 'held', check: { 'lm.token': token, tempPass, 'search.playerAccount': account }, by };
  }
  onAccepted?.();
  const isProven = tpToken !== undefined && tpToken === credentials.proof;
  const member = await finishSignIn({ by, isAuto, isProven });
  return member ? { kind: 'in', member } : { kind: 'noRecord' };
}
