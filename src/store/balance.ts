import type { Id } from '@/api/types';
import { getWithDraw, recovery, refresh } from './actions/fundActions';
import { currentStore } from './currentStore';

export interface BalanceOutcome {
  isDone: boolean;
  /** The server's reason for a refusal; nothing when no answer came. */
  message?: string;
}

/**
 * What screens do to the member's money without a form. Whatever becomes of the call there is one outcome, so a
 * mark that says "busy" always ends. The new balances are in the store by then.
 */
export const balance = {
  /** Brings the money back from all game providers, or from the one named. Takes at least five seconds. */
  recycle(apiId?: Id): Promise<BalanceOutcome> {
    return outcomeOf((succeed, fail) =>
      currentStore().dispatch(recovery(apiId === undefined ? {} : { 'search.apiId': apiId }, succeed, fail)),
    );
  },

  /** Loads all balances afresh. */
  refresh(): Promise<BalanceOutcome> {
    return outcomeOf((succeed, fail) => currentStore().dispatch(refresh(succeed, fail)));
  },

  /** Whether the site holds the member's money, and why. Nothing when no answer came: what was known still is. */
  async checkFrozen(): Promise<{ isFrozen: boolean; message?: string } | undefined> {
    const answer = await currentStore().dispatch(getWithDraw());
    if (!answer) return undefined;
    return answer.code === '1101' ? { isFrozen: true, message: answer.message } : { isFrozen: false };
  },
};

async function outcomeOf(
  run: (succeed: () => void, fail: (message?: string) => void) => Promise<unknown>,
): Promise<BalanceOutcome> {
  let outcome: BalanceOutcome = { isDone: false };
  await run(
    () => {
      outcome = { isDone: true };
    },
    (message) => {
      outcome = { isDone: false, message };
    },
  );
  return outcome;
}
