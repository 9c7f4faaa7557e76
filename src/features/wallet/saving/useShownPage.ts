import { useEffect, useEffectEvent, useRef } from 'react';
import type { History } from '@/containers/convertHistory';
import { type AppEvents, appEvents } from '@/core/events';
import type { SavingParams } from '@/core/navigation/openTab';

interface ShownPage {
  /** The place of this page among the money pages. */
  page: NonNullable<SavingParams['page']>;
  /** The one that shows; missing where the page stands alone. */
  index: number | undefined;
  history: History;
  load: () => void;
  /** Events after which what was loaded no longer holds. */
  outdatedBy?: readonly ('bindbanksucc' | 'savingBindbankSucc' | 'securityThread')[];
}

/**
 * Loads a money page whenever the member comes to see it: once for each opening, each press on its tab, and each
 * return after something has changed. A page that nobody sees waits until it shows, so that no veil or prompt of its
 * own covers what does.
 */
export function useShownPage({ page, index = page, history, load, outdatedBy = NONE }: ShownPage): void {
  const isOutdated = useRef(true);
  const soon = useRef<ReturnType<typeof setTimeout>>(undefined);
  const loadIfShown = useEffectEvent(() => {
    if (!isOutdated.current || index !== page || !history.isFocused()) return;
    isOutdated.current = false;
    load();
  });
  useEffect(() => {
    // A page that opens is announced at the same time, and a press on a tab both announces and shows: one load for all.
    const check = () => {
      clearTimeout(soon.current);
      soon.current = setTimeout(loadIfShown);
    };
    const outdate = () => {
      isOutdated.current = true;
      check();
    };
    check();
    const stops = [
      appEvents.on('saving', (shown) => shown === page && outdate()),
      ...outdatedBy.map((name: keyof AppEvents) => appEvents.on(name, outdate)),
      history.addListener('focus', check),
    ];
    return () => {
      clearTimeout(soon.current);
      for (const stop of stops) stop();
    };
  }, [page, history, outdatedBy]);
}

const NONE: never[] = [];
