import { useCallback, useEffect, useState } from 'react';
import { failures } from '@/core/http/failures';
import type { ApiEnvelope } from '@/core/http/types';
import { withoutNulls } from '@/core/http/withoutNulls';
import { latestWins } from '@/core/latestWins';
import { AppToast } from '@/core/overlay/AppToast';

/**
 * What a page has of an answer that it is drawn from. Once there is one, it shows until a newer one has come. "shown"
 * without data: the site has answered that there is nothing.
 */
export interface ShownAnswer<Data> {
  phase: 'loading' | 'failed' | 'shown';
  data?: Data;
  /** Asks again. Resolves to whether the answer has come and can be seen. */
  reload: () => Promise<boolean>;
  /** Shows what another call has answered; what was asked before no longer counts. */
  show: (data: Data) => void;
}

/**
 * Asks as soon as the page opens, and again when `ask` is another function, so it has to stay the same, as a container's
 * do; without it there is nothing to ask yet. `tell` shows why the site refused.
 */
export function useAnswer<Data>(
  ask: (() => Promise<ApiEnvelope<Data> | undefined>) | undefined,
  tell: (message: string) => void = AppToast.error,
): ShownAnswer<Data> {
  const [{ phase, data: shown }, setState] = useState<
    Pick<ShownAnswer<Data>, 'phase' | 'data'> & { ask: unknown }
  >({ phase: 'loading', ask });
  const [question] = useState(latestWins);
  const show = useCallback(
    (data: Data) => {
      question();
      setState((last) => ({ ...last, phase: 'shown', data }));
    },
    [question],
  );
  const reload = useCallback(async () => {
    if (!ask) return false;
    const isLatest = question();
    // What another question has brought is no answer to this one.
    setState((last) => (last.phase === 'failed' || last.ask !== ask ? { phase: 'loading', ask } : last));
    let answer: ApiEnvelope<Data> | undefined;
    try {
      answer = await withoutNulls(ask());
    } catch (fault) {
      // An answer that can't be read is no answer.
      if (__DEV__) console.warn(fault);
    }
    if (!isLatest()) return false;
    if (answer?.code === '0') {
      const { data } = answer;
      // Without data the site has nothing to show, which is no failure. What stands already stays.
      setState((last) => ({ ...last, phase: 'shown', data: data ?? last.data }));
      return data !== undefined;
    }
    setState((last) => (last.phase === 'shown' ? last : { ...last, phase: 'failed' }));
    if (answer?.message && !failures.isTold(answer)) tell(answer.message);
    return false;
  }, [ask, tell, question]);
  useEffect(() => {
    void reload();
    // An answer that comes later is for nobody.
    return () => void question();
  }, [reload, question]);
  return { phase, data: shown, reload, show };
}
