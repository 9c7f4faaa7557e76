import { useCallback, useEffect, useState } from 'react';
import { latestWins } from '@/core/latestWins';
import { tell } from './infoPageServices/infoPages';
import type { InfoAnswer } from './request/records';

/**
 * What a page shows that isn't a list. `load` gives the call, or nothing while there is nothing to ask; it is asked again
 * when that function changes. What has come stays until something else does.
 */
export function useLoaded<Data>(load: (() => Promise<InfoAnswer<Data> | undefined>) | undefined) {
  const [state, setState] = useState<{ phase: 'loading' | 'shown' | 'failed'; data?: Data }>({
    phase: 'loading',
  });
  const [newQuestion] = useState(latestWins);
  const reload = useCallback(async () => {
    if (!load) return;
    const isLatest = newQuestion();
    const answer = await load();
    if (!isLatest()) return;
    if (answer?.code === '0') setState({ phase: 'shown', data: answer.data });
    else {
      if (answer?.message) tell(answer.message);
      setState(({ phase, data }) => ({ phase: phase === 'shown' ? phase : 'failed', data }));
    }
  }, [load, newQuestion]);
  useEffect(() => {
    void reload();
    // An answer that comes later is for nobody.
    return () => void newQuestion();
  }, [reload, newQuestion]);
  const retry = () => {
    setState({ phase: 'loading' });
    void reload();
  };
  return { ...state, reload, retry };
}
