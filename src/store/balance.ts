import type { Id } from '@/api/types';
import type { CallOptions } from '@/core/http/types';
import { getWithDraw, type MoneyState, recovery, refresh, stateOf } from './actions/fundActions';
import { currentStore } from './currentStore';
import { done, type Outcome } from './outcome';

export type BalanceOutcome = Outcome<MoneyState>;

/** What screens do to the member's money without a form. The new balances are in the store by the outcome. */
export const balance = {
  /**
   * Brings the money back from all game providers, or from the one named. Takes at least five seconds. Who asks for
   * what is under way already gets the outcome of that; everything else waits for its turn.
   */
  recycle: (apiId?: Id, options?: CallOptions): Promise<BalanceOutcome> =>
    currentStore().dispatch(recovery(apiId === undefined ? {} : { 'search.apiId': apiId }, false, options)),

  /** Loads all balances afresh. */
  refresh: (): Promise<BalanceOutcome> => currentStore().dispatch(refresh()),

  /** Asks whether the site holds the member's money, and why. */
  async checkFrozen(): Promise<BalanceOutcome> {
    const withdrawal = await currentStore().dispatch(getWithDraw());
    return withdrawal.kind === 'noAnswer' ? withdrawal : done(stateOf(withdrawal));
  },
};
