import { HttpApiMap } from '@/api/HttpApiMap';
import type { LoginBody, MemberRecord } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { SidTool } from '@/core/cache/SidTool';
import type { ApiEnvelope, CallOptions, Fields } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { session } from '@/core/session';
import { USER_TYPES } from '../actionTypes';
import type { Deferred } from '../createReduxStore';
import { deferred } from '../deferred';
import { captchaInit } from './captchaActions';
import { changeHasBank, changeNoMoney } from './depositPrompts';
import { getUserAssert, searchHandlingFunds } from './fundActions';
import { changeConfig } from './homeActions';
import { unreadCount } from './messageActions';
import { checkActivity } from './siteSwitches';
import { getUserInfo, showLogin, update_user } from './userActions';

/** Tells the server that the member is still here. */
export const alwaysRequestFn = (): Deferred<Promise<void>> => async () => {
  await HttpApiMap.origin.setAlwaysRequest();
};

/** The app's own last try to sign a member in. Whoever comes in by hand calls it off: its answer would replace them. */
let ownTry: AbortController | undefined;

/** The one way into a session, whichever form the member came by: token first, then all that needs it. */
export const beginSession =
  (userToken: string | undefined): Deferred<void> =>
  (dispatch, getState) => {
    ownTry?.abort();
    session.begin(userToken, () => void dispatch(alwaysRequestFn()));
    // A guest who signs in, or another member, leaves nothing to the next.
    if (getState().user.isLogin) dispatch({ type: USER_TYPES.CLEAR });
    dispatch(update_user({ isLogin: true }));
  };

/** Ends the session on this device at once; the action then forgets the member. */
export const delUser = () => {
  session.end();
  return { type: USER_TYPES.CLEAR };
};

/** Ends the session here, whatever the server knows of it. */
export const logoutCallback =
  (doneFn?: () => void): Deferred<void> =>
  (dispatch) => {
    dispatch(delUser());
    dispatch(showLogin(false));
    dispatch(changeHasBank(false));
    dispatch(changeNoMoney(false));
    dispatch(changeConfig({ showRebate: false, showAbout: false }));
    void CacheTool.remove('persist:root');
    doneFn?.();
  };

interface LoginCall {
  param: Fields;
  opts?: CallOptions['opts'];
  /** The app signs the member in again by itself. */
  isAuto?: boolean;
  successFn?: (body: LoginBody, headers: Record<string, string>) => unknown;
  failFn?: (body: LoginBody) => unknown;
  /** Runs first on every answer. */
  completeFn?: () => void;
  isCaptchaInit?: boolean;
  isCheckActivity?: boolean;
}

/**
 * Signs a member in. Resolves to what the callback for the outcome gave, or to false when no answer came.
 * The member's record is left to the caller.
 */
export const loginFn = ({
  param,
  opts,
  isAuto = false,
  successFn,
  failFn,
  completeFn,
  isCaptchaInit = true,
  isCheckActivity = true,
}: LoginCall) =>
  deferred(
    async (dispatch) => {
      ownTry?.abort();
      const call = new AbortController();
      ownTry = isAuto ? call : undefined;
      // With the old id the server would go on with a session that it may have closed.
      if (isAuto) await SidTool.clear();
      const answer = await HttpApiMap.account.setLogin(param, { opts: { ...opts, signal: call.signal } });
      if (!answer || call.signal.aborted) return false;
      const [body, headers] = answer;
      completeFn?.();
      if (!body.success) {
        if (isCaptchaInit && !body.isOpenCaptcha && !body.propMessages?.import) {
          void dispatch(captchaInit({ type: 'login' }));
        }
        return failFn?.(body);
      }
      // With a token in its messages the server first wants the member's real name: nobody is signed in yet.
      if (!body.propMessages?.token) {
        dispatch(beginSession(headers.usertoken));
        if (isCheckActivity) void dispatch(checkActivity());
      }
      return successFn?.(body, headers);
    },
    (_, dispatch) => {
      completeFn?.();
      void dispatch(captchaInit({ type: 'login' }));
      return false;
    },
  );

type GuestFailFn = (refusal?: { message?: string; propMessages?: LoginBody['propMessages'] }) => void;

/**
 * Signs a visitor in as a guest and loads what belongs to the guest. Resolves to false, without a callback,
 * when no answer came.
 */
export const touristLoginFn = (
  fields: Fields,
  deviceNo: string,
  successFn?: (member: ApiEnvelope<MemberRecord>) => void,
  failFn?: GuestFailFn,
  headers?: Record<string, string>,
) =>
  deferred(
    async (dispatch) => {
      ownTry?.abort();
      const answer = await HttpApiMap.account.setGuestLogin(fields, deviceNo, headers);
      if (!answer) return false;
      const [body, answerHeaders] = answer;
      if (!body.success) {
        failFn?.(body);
        return undefined;
      }
      dispatch(beginSession(answerHeaders.usertoken));
      void dispatch(checkActivity());
      void dispatch(unreadCount());
      const member = await dispatch(getUserInfo());
      void dispatch(getUserAssert());
      void dispatch(searchHandlingFunds());
      if (member) successFn?.(member);
      else failFn?.({ message: t('view.container.account.login.connectionTimeout') });
      return undefined;
    },
    () => failFn?.(),
  );

/**
 * Signs out at the member's wish. The session goes on when the server refuses, and when no answer came, which
 * resolves to false.
 */
export const logoutFn = (successFn?: () => unknown, failFn?: (message?: string) => unknown) =>
  deferred(
    async (dispatch) => {
      const sameMember = session.mark();
      const answer = await HttpApiMap.account.setLogout();
      if (!answer) return false;
      if (!answer.success) return failFn?.(answer.message);
      if (sameMember()) dispatch(logoutCallback());
      return successFn?.();
    },
    () => false,
  );

/**
 * Ends a session that the server has ended, once the server knows that the app knows. Only a refusal leaves
 * the session as it is: without an answer it is over all the same. Resolves to whether the server confirmed.
 */
export const get606Fn = (doneFn?: () => void, failFn?: () => void) =>
  deferred(
    async (dispatch) => {
      const sameMember = session.mark();
      const answer = await HttpApiMap.other.get606Error();
      if (answer && !answer.success) {
        failFn?.();
        return false;
      }
      // Somebody may have signed in while the report was under way.
      if (sameMember()) dispatch(logoutCallback());
      doneFn?.();
      return Boolean(answer);
    },
    () => failFn?.(),
  );
