import { HttpApiMap } from '@/api/HttpApiMap';
import type { Outcome as ApiOutcome, LoginBody, MemberRecord } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { SidTool } from '@/core/cache/SidTool';
import type { CallOptions, Fields } from '@/core/http/types';
import { session } from '@/core/session';
import { USER_TYPES } from '../actionTypes';
import type { Deferred } from '../createReduxStore';
import { deferred } from '../deferred';
import { done, noAnswer, type Outcome, refused } from '../outcome';
import { captchaInit } from './captchaActions';
import { changeHasBank, changeNoMoney } from './depositPrompts';
import { changeConfig } from './homeActions';
import { checkActivity } from './siteSwitches';
import { askForMember, showLogin, takeMember, update_user } from './userActions';

/** Tells the server that the member is still here. */
export const alwaysRequestFn = (): Deferred<Promise<void>> => async () => {
  await HttpApiMap.origin.setAlwaysRequest({}, { isBackground: true });
};

/** The app's own last try to sign a member in. Whoever comes in by hand calls it off: its answer would replace them. */
let ownTry: AbortController | undefined;

/**
 * The one way into a session, whichever form the member came by: token first, then all that needs it. Nobody is in yet:
 * that is for `letIn`.
 */
export const beginSession =
  (userToken: string | undefined): Deferred<void> =>
  (dispatch, getState) => {
    ownTry?.abort();
    session.begin(userToken, () => void dispatch(alwaysRequestFn()));
    // A guest who signs in, or another member, leaves nothing to the next.
    if (getState().user.isLogin) dispatch({ type: USER_TYPES.CLEAR });
  };

/** The app is theirs now. Whoever calls it has seen to their gesture lock before. */
export const letIn =
  (member: MemberRecord): Deferred<void> =>
  (dispatch) => {
    dispatch(takeMember(member));
    dispatch(update_user({ isLogin: true }));
    dispatch(showLogin(false));
  };

/** As often, and as far apart, as any question that may be asked twice. */
const RECORD_RETRIES = 3;
const RETRY_AFTER = 3000;

/**
 * Who has begun the session that is here. Without their record nobody can be let in, so it is asked for again; if it
 * still doesn't come, the session ends.
 */
export const meetMember = (): Deferred<Promise<MemberRecord | undefined>> => async (dispatch) => {
  const isStillHere = session.mark();
  for (let tries = 0; isStillHere(); tries += 1) {
    const answer = await dispatch(askForMember({ isBackground: true }));
    if (answer.kind === 'done') return answer.data;
    // The site may have ended the session with this very answer.
    if (tries === RECORD_RETRIES || !isStillHere()) break;
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
  }
  if (isStillHere()) dispatch(logoutCallback());
  return undefined;
};

/** Ends the session on this device at once; the action then forgets the member. */
export const delUser = () => {
  session.end();
  return { type: USER_TYPES.CLEAR };
};

/** Ends the session here, whatever the server knows of it. */
export const logoutCallback = (): Deferred<void> => (dispatch) => {
  dispatch(delUser());
  dispatch(showLogin(false));
  dispatch(changeHasBank(false));
  dispatch(changeNoMoney(false));
  dispatch(changeConfig({ showRebate: false, showAbout: false }));
  void CacheTool.remove('persist:root');
};

interface LoginCall {
  param: Fields;
  opts?: CallOptions['opts'];
  /** The app signs the member in again by itself. */
  isAuto?: boolean;
  isCaptchaInit?: boolean;
  isCheckActivity?: boolean;
}

/**
 * What the server said to an attempt to sign in. Also after its yes nobody is in yet where `propMessages` holds a
 * token: it first wants the member's real name.
 */
export type LoginOutcome =
  { kind: 'done'; answer: LoginBody } | { kind: 'refused'; answer: LoginBody } | { kind: 'noAnswer' };

/** Signs a member in. The member's record is left to the caller. */
export const loginFn = ({
  param,
  opts,
  isAuto = false,
  isCaptchaInit = true,
  isCheckActivity = true,
}: LoginCall) =>
  deferred(
    async (dispatch): Promise<LoginOutcome> => {
      ownTry?.abort();
      const call = new AbortController();
      ownTry = isAuto ? call : undefined;
      // With the old id the server would go on with a session that it may have closed.
      if (isAuto) await SidTool.clear();
      const reply = await HttpApiMap.account.setLogin(param, {
        isBackground: isAuto,
        opts: { ...opts, signal: call.signal },
      });
      if (!reply || call.signal.aborted) return noAnswer;
      const [answer, headers] = reply;
      if (!answer.success) {
        if (isCaptchaInit && !answer.isOpenCaptcha && !answer.propMessages?.import) {
          void dispatch(captchaInit({ type: 'login' }));
        }
        return { kind: 'refused', answer };
      }
      if (!answer.propMessages?.token) {
        dispatch(beginSession(headers.usertoken));
        if (isCheckActivity) void dispatch(checkActivity());
      }
      return { kind: 'done', answer };
    },
    (_, dispatch): LoginOutcome => {
      void dispatch(captchaInit({ type: 'login' }));
      return noAnswer;
    },
  );

/** Signs a visitor in as a guest. The guest's record is left to the caller. */
export const touristLoginFn = (fields: Fields, deviceNo: string, headers?: Record<string, string>) =>
  deferred(
    async (dispatch): Promise<LoginOutcome> => {
      ownTry?.abort();
      const reply = await HttpApiMap.account.setGuestLogin(fields, deviceNo, headers);
      if (!reply) return noAnswer;
      const [answer, answerHeaders] = reply;
      if (!answer.success) return { kind: 'refused', answer };
      dispatch(beginSession(answerHeaders.usertoken));
      void dispatch(checkActivity());
      return { kind: 'done', answer };
    },
    () => noAnswer,
  );

/** Signs out at the member's wish. The session goes on when the server refuses, and when no answer came. */
export const logoutFn = () =>
  deferred(
    async (dispatch): Promise<Outcome> => {
      const sameMember = session.mark();
      const answer = await HttpApiMap.account.setLogout();
      if (!answer) return noAnswer;
      if (!answer.success) return refused(answer);
      if (sameMember()) dispatch(logoutCallback());
      return done(undefined);
    },
    () => noAnswer,
  );

/**
 * Ends the session here and has the server told. The report needs the session's token and cookies, so the session ends
 * the moment it has left; what becomes of it changes nothing.
 */
const endTelling = (report: (options: CallOptions) => Promise<ApiOutcome | undefined>) =>
  deferred(
    async (dispatch): Promise<Outcome> => {
      const isStillHere = session.mark();
      const call = new AbortController();
      // The report needs token and cookies; what the app shows needn't wait for it.
      dispatch({ type: USER_TYPES.CLEAR });
      const end = () => {
        if (!isStillHere()) return;
        dispatch(logoutCallback());
        // A late answer must not bring its cookies into the next member's session.
        session.keep(() => call.abort());
      };
      const answer = await report({
        once: true,
        isBackground: true,
        opts: { signal: call.signal, onSent: end },
      });
      // It may not have come as far as being sent.
      end();
      if (!answer) return noAnswer;
      return answer.success ? done(undefined) : refused(answer);
    },
    () => noAnswer,
  );

/** For a session that the server has ended. */
export const get606Fn = () => endTelling((options) => HttpApiMap.other.get606Error({}, options));

/** For a member who can't stay as they are, such as one with a new password. */
export const leaveFn = () => endTelling(HttpApiMap.account.setLogout);
