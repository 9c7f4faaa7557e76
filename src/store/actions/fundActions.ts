import type { CoinWalletQuery } from '@/api/deposit';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Amount, ApiWalletRecord, Id, UserAssets } from '@/api/types';
import type { ApiEnvelope } from '@/core/http/types';
import { latestWins } from '@/core/latestWins';
import { session } from '@/core/session';
import { APISDATA_UPDATE } from '../actionTypes';
import type { AppDispatch } from '../createReduxStore';
import { deferred, needed, present } from '../deferred';
import { update_user } from './userActions';

// Answers about money can overtake each other; an older one must not replace what a newer one told.
const assetsQuestion = latestWins();
const walletQuestion = latestWins();
const handlingQuestion = latestWins();
const withdrawalQuestion = latestWins();

/** What the member has at each game provider. */
export const getGameApis = (apis: ApiWalletRecord[]) => ({ type: APISDATA_UPDATE.UPDATE, payload: apis });

/** The site has told the balance by itself: what it was asked before that is out of date. */
export const takeBalance = (sum: Amount) => {
  walletQuestion();
  return update_user({ totalAssets: sum, walletBalance: sum });
};

/** Loads the member's balances. Resolves to the answer, to false when none came; the callbacks need one. */
export const getUserAssert = (successFn?: (data: UserAssets) => void, failFn?: () => void) =>
  deferred(
    async (dispatch) => {
      const sameMember = session.mark();
      const isLatest = assetsQuestion();
      const isNewestBalance = walletQuestion();
      const answer = await HttpApiMap.userInfo.getUserAssert();
      if (!answer || !sameMember()) return false;
      const { code, data, message } = answer;
      if (code === '0') {
        const { apis, assets, balance } = needed(data);
        if (isNewestBalance()) {
          dispatch(update_user(present({ totalAssets: assets, walletBalance: balance })));
        }
        if (apis && isLatest()) dispatch(getGameApis(apis));
        successFn?.(needed(data));
      } else {
        if (isLatest()) dispatch(getGameApis([]));
        failFn?.();
      }
      return { code, data, message };
    },
    () => false as const,
  );

/** Loads the sums that are being withdrawn or transferred. Resolves to the answer, to false when none came. */
export const searchHandlingFunds = (params?: object, successFn?: () => void, failFn?: () => void) =>
  deferred(
    async (dispatch) => {
      const sameMember = session.mark();
      const isLatest = handlingQuestion();
      const answer = await HttpApiMap.userInfo.getSearchHandlingFunds({ ...params });
      if (!answer || !sameMember()) return false;
      const sums = present({ withdrawing: answer.withdrawSum, transferring: answer.transferSum });
      if (isLatest()) dispatch(update_user(sums));
      successFn?.();
      return answer;
    },
    () => {
      failFn?.();
      return false as const;
    },
  );

/** Loads what a withdrawal needs to know. Code "1101" in the answer: the member's money is frozen. */
export const getWithDraw = (params?: object, successFn?: () => void, failFn?: () => void) =>
  deferred(
    async (dispatch) => {
      const sameMember = session.mark();
      const isLatest = withdrawalQuestion();
      const answer = await HttpApiMap.deposit.getWithDraw({ ...params });
      if (!answer || !sameMember()) return false;
      const { code, data, message } = answer;
      if (code === '0') {
        if (isLatest()) dispatch(update_user({ ...data }));
        successFn?.();
      } else {
        failFn?.();
      }
      return { code, data, message };
    },
    () => false as const,
  );

type FrozenFn = (frozen: ApiEnvelope | null) => void;

async function reload(dispatch: AppDispatch) {
  const answers = await Promise.all([
    dispatch(getUserAssert()),
    dispatch(searchHandlingFunds()),
    dispatch(getWithDraw()),
  ]);
  const came = answers.filter((answer) => answer !== false);
  return {
    complete: came.length === answers.length,
    frozen: came.find(({ code }) => code === '1101') ?? null,
  };
}

/** Loads all of the member's money afresh. Succeeds with the answer that says it is frozen, or with null. */
export const refresh = (successFn?: FrozenFn, failFn?: () => void) =>
  deferred(
    async (dispatch) => {
      const { complete, frozen } = await reload(dispatch);
      if (complete) successFn?.(frozen);
      else failFn?.();
    },
    () => failFn?.(),
  );

/** The providers take a moment to hand the money over. */
const HANDED_OVER_AFTER = 5000;

/** Money that the site is fetching from the providers right now. */
const underWay = new Set<Promise<unknown>>();

/** Resolves once nothing is under way any more: until then a game that opens could lose what it was given. */
export const moneyIsBack = () => Promise.allSettled(underWay);

/**
 * Brings the member's money back from the game providers, or from the one named, and loads it afresh.
 * Resolves to false, without a callback, when no answer came.
 */
export const recovery = (
  params: { 'search.apiId'?: Id } = {},
  successFn?: FrozenFn,
  failFn?: (message?: string) => void,
  noRefresh = false,
) =>
  deferred(
    async (dispatch) => {
      const sameMember = session.mark();
      const question = HttpApiMap.userInfo.setRecovery(params);
      underWay.add(question);
      const answer = await question.finally(() => underWay.delete(question));
      if (!answer) return false;
      if (answer.code !== '0') {
        failFn?.(answer.message);
        return undefined;
      }
      if (!noRefresh) await new Promise((resolve) => setTimeout(resolve, HANDED_OVER_AFTER));
      // The money has moved: a refresh that fails after that doesn't make it a failure.
      const { frozen } = noRefresh || !sameMember() ? { frozen: null } : await reload(dispatch);
      successFn?.(frozen);
      return undefined;
    },
    () => failFn?.(),
  );

/** Loads the member's coin wallet. Resolves to the answer, to false when it holds nothing. */
export const getVelqaPlayerBalance = (params: CoinWalletQuery) =>
  deferred(
    async (dispatch) => {
      const sameMember = session.mark();
      const answer = await HttpApiMap.deposit.getPlayerBalance(params);
      if (!answer?.data || !sameMember()) return false;
      if (answer.code !== '0') return undefined;
      const { balance, address } = answer.data;
      dispatch(update_user(present({ velqaBalance: balance, velqaAddress: address })));
      return answer;
    },
    () => undefined,
  );
