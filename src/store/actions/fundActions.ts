import type { CoinWalletQuery } from '@/api/deposit';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Amount, ApiWalletRecord, HandlingFunds, Id, UserAssets, WithdrawalInfo } from '@/api/types';
import { toDecimal } from '@/core/decimals';
import type { CallOptions } from '@/core/http/types';
import { latestWins } from '@/core/latestWins';
import { session } from '@/core/session';
import { APISDATA_UPDATE } from '../actionTypes';
import type { AppDispatch, Deferred } from '../createReduxStore';
import { deferred, needed, present } from '../deferred';
import { ASKED_AGAIN_AFTER, collect, settleOwed } from '../gameMoney';
import { done, noAnswer, type Outcome, refused } from '../outcome';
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

/** Loads the member's balances. */
export const getUserAssert = (options?: CallOptions) =>
  deferred(
    async (dispatch): Promise<Outcome<UserAssets>> => {
      const sameMember = session.mark();
      const isLatest = assetsQuestion();
      const isNewestBalance = walletQuestion();
      const answer = await HttpApiMap.userInfo.getUserAssert({}, options);
      if (!answer || !sameMember()) return noAnswer;
      if (answer.code !== '0') {
        if (isLatest()) dispatch(getGameApis([]));
        return refused(answer);
      }
      const data = needed(answer.data);
      const { assets, balance } = data;
      // From what is no list nobody learns where the money is: the providers' sums stay as they were.
      const apis = Array.isArray(data.apis) ? data.apis : undefined;
      if (isNewestBalance()) {
        dispatch(update_user(present({ totalAssets: assets, walletBalance: balance })));
      }
      if (apis && isLatest()) dispatch(getGameApis(apis));
      return done({ ...data, apis });
    },
    () => noAnswer,
  );

/** Loads the sums that are being withdrawn or transferred. They come whatever the code. */
export const searchHandlingFunds = (params?: object, options?: CallOptions) =>
  deferred(
    async (dispatch): Promise<Outcome<HandlingFunds>> => {
      const sameMember = session.mark();
      const isLatest = handlingQuestion();
      const answer = await HttpApiMap.userInfo.getSearchHandlingFunds({ ...params }, options);
      if (!answer || !sameMember()) return noAnswer;
      const sums = present({ withdrawing: answer.withdrawSum, transferring: answer.transferSum });
      if (isLatest()) dispatch(update_user(sums));
      return done(answer);
    },
    () => noAnswer,
  );

/** Loads what a withdrawal needs to know. */
export const getWithDraw = (params?: object, options?: CallOptions) =>
  deferred(
    async (dispatch): Promise<Outcome<WithdrawalInfo | undefined>> => {
      const sameMember = session.mark();
      const isLatest = withdrawalQuestion();
      const answer = await HttpApiMap.deposit.getWithDraw({ ...params }, options);
      if (!answer || !sameMember()) return noAnswer;
      if (answer.code !== '0') return refused(answer);
      if (isLatest()) dispatch(update_user({ ...answer.data }));
      return done(answer.data);
    },
    () => noAnswer,
  );

/** What the site says of the member's money as a whole. */
export interface MoneyState {
  /** The site holds it, and says why. */
  frozen?: { message?: string };
}

const FROZEN = '1101';

/** Of all answers about money, the first one that says so counts. */
export function stateOf(...answers: { kind?: string; code?: string; message?: string }[]): MoneyState {
  const frozen = answers.find(({ code }) => code === FROZEN);
  return frozen ? { frozen: { message: frozen.message } } : {};
}

async function reload(dispatch: AppDispatch, options?: CallOptions) {
  const [assets, handling, withdrawal] = await Promise.all([
    dispatch(getUserAssert(options)),
    dispatch(searchHandlingFunds({}, options)),
    dispatch(getWithDraw({}, options)),
  ]);
  const isComplete = handling.kind !== 'noAnswer' && withdrawal.kind !== 'noAnswer';
  const sums = handling.kind === 'done' ? handling.data : {};
  return { assets, isComplete, state: stateOf(assets, sums, withdrawal) };
}

/** Loads all of the member's money afresh. Of refusals, only that of the balances makes it one. */
export const refresh = (): Deferred<Promise<Outcome<MoneyState>>> => async (dispatch) => {
  const { assets, isComplete, state } = await reload(dispatch);
  // Where the money is held, that is what the member has to know, whichever answer says so.
  if (assets.kind !== 'done') return state.frozen ? refused({ code: FROZEN, ...state.frozen }) : assets;
  return isComplete ? done(state) : noAnswer;
};

/** Whether no provider has money of the member's any more, or not the one named. */
function isCollected(assets: Outcome<UserAssets>, apiId?: Id): boolean {
  const apis = (assets.kind === 'done' && assets.data.apis) || [];
  const asked = apiId === undefined ? apis : apis.filter((api) => String(api.apiId) === String(apiId));
  return asked.length > 0 && asked.every(({ balance }) => toDecimal(balance)?.eq(0));
}

/** Else the balance of before stands there until the member asks. */
function showLater(dispatch: AppDispatch): void {
  const timer = setTimeout(() => void dispatch(getUserAssert({ isBackground: true })), ASKED_AGAIN_AFTER);
  session.keep(() => clearTimeout(timer));
}

/**
 * Brings the member's money back from the game providers, or from the one named, and loads it afresh. Where no answer
 * came, the new balances tell whether it is back.
 */
export const recovery =
  (
    { 'search.apiId': apiId }: { 'search.apiId'?: Id } = {},
    noRefresh = false,
    options?: CallOptions,
  ): Deferred<Promise<Outcome<MoneyState>>> =>
  async (dispatch) => {
    const sameMember = session.mark();
    const { answer, arrival } = collect(apiId, options);
    const outcome = await answer;
    const isKnown = outcome.kind === 'done';
    if (outcome.kind === 'refused' || (noRefresh && !isKnown)) return outcome;
    if (noRefresh) return done({});
    await arrival;
    if (!sameMember()) return isKnown ? done({}) : outcome;
    // The money has moved: a refresh that fails after that doesn't make it a failure, nor news.
    const { assets, state } = await reload(dispatch, { isBackground: true });
    if (isKnown) {
      if (assets.kind === 'noAnswer') showLater(dispatch);
      return done(state);
    }
    if (!isCollected(assets, apiId)) return outcome;
    settleOwed(apiId);
    return done(state);
  };

interface CoinWallet {
  balance?: Amount;
  address?: string;
}

/** Loads the member's coin wallet. */
export const getVelqaPlayerBalance = (params: CoinWalletQuery) =>
  deferred(
    async (dispatch): Promise<Outcome<CoinWallet>> => {
      const sameMember = session.mark();
      const answer = await HttpApiMap.deposit.getPlayerBalance(params);
      if (!answer || !sameMember()) return noAnswer;
      if (answer.code !== '0') return refused(answer);
      const data = needed(answer.data);
      dispatch(update_user(present({ velqaBalance: data.balance, velqaAddress: data.address })));
      return done(data);
    },
    () => noAnswer,
  );
