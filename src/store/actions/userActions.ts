import { HttpApiMap } from '@/api/HttpApiMap';
import type { AbnormalLoginRecord, MemberRecord } from '@/api/types';
import type { CallOptions, Fields } from '@/core/http/types';
import { latestWins } from '@/core/latestWins';
import { openLoginDialog, openRegister } from '@/core/navigation/entrance';
import { session } from '@/core/session';
import { USER_TYPES } from '../actionTypes';
import type { Deferred } from '../createReduxStore';
import { deferred, present } from '../deferred';
import { done, noAnswer, type Outcome, refused } from '../outcome';
import { readMember } from '../readMember';
import type { UserRecord } from '../slices/user';
import { changeConfig } from './homeActions';

export const setUser = (fields: MemberRecord) => ({ type: USER_TYPES.CURRENT_USER, data: { ...fields } });
export const update_user = (fields: Partial<UserRecord>) => ({ type: USER_TYPES.UPDATE, payload: fields });

/** Opens the sign-in dialog; whoever signs in there stays where they are. The flag lasts as long as the dialog. */
export const showLogin =
  (flag: boolean): Deferred<void> =>
  (dispatch) => {
    dispatch({ type: USER_TYPES.TOGGLE_LOGIN, payload: flag });
    if (flag) openLoginDialog();
  };

export const showRegister =
  (flag: boolean): Deferred<void> =>
  (dispatch) => {
    dispatch({ type: USER_TYPES.TOGGLE_REGISTER, payload: flag });
    if (flag) openRegister();
  };

export const openAbnormal = (fields: AbnormalLoginRecord) => ({
  type: USER_TYPES.USER_ABNORMAL,
  data: { ...fields },
});
export const clearAbnormal = () => ({ type: USER_TYPES.USER_ABNORMAL_CLEAR });
export const setIsUpgradeAccount = (isUpgradeAccount: boolean) => ({
  type: USER_TYPES.SetIsUpgradeAccount,
  payload: { isUpgradeAccount },
});

/** Takes the member's answer over with another nickname. */
export const setNickName = (answer: MemberRecord, nickname: string) =>
  setUser({ ...answer, user: { ...answer.user, nickname } });

// The names that screens know these by.
export const updateUserFn = update_user;
export const showLoginFn = showLogin;
export const openAbnormalFn = openAbnormal;
export const closeAbnormalFn = clearAbnormal;

const question = latestWins();

/** What the app shows of the member from now on. */
export const takeMember =
  (member: MemberRecord): Deferred<void> =>
  (dispatch) => {
    dispatch(setUser(member));
    dispatch(
      changeConfig({
        showRebate: member.realTimeRakebackSwitch === 1,
        showAbout: Boolean(member.isShowAbout),
        ...present({ timezone: member.timezone }),
      }),
    );
  };

/** Asks for the member's record and shows nothing of it. An answer that comes after the member has left is none. */
export const askForMember = (options?: CallOptions) =>
  deferred(
    async (): Promise<Outcome<MemberRecord>> => {
      const sameMember = session.mark();
      const answer = await HttpApiMap.userInfo.getUserInfo({}, options);
      if (!answer || !sameMember()) return noAnswer;
      if (answer.code !== '0') return refused(answer);
      return answer.data ? done(readMember(answer.data)) : noAnswer;
    },
    () => noAnswer,
  );

/** Loads the member's record. */
export const getUserInfo = (options?: CallOptions) =>
  deferred(
    async (dispatch): Promise<Outcome<MemberRecord>> => {
      const isLatest = question();
      const answer = await dispatch(askForMember(options));
      // A refused question says nothing about the member, and an older answer nothing new: what is known stays.
      if (answer.kind === 'done' && isLatest()) {
        dispatch(takeMember(answer.data));
        // A guest may be at the sign-in dialog while the app reads by itself.
        if (!options?.isBackground) dispatch(showLogin(false));
      }
      return answer;
    },
    () => noAnswer,
  );

/** Signs in at the provider of live games. */
export const getAiUserInfo =
  ({ params }: { params: Fields }) =>
  () =>
    HttpApiMap.origin.thirdGameLogin(params);
