import { useEffect, useEffectEvent, useRef } from 'react';
import { appEvents } from '@/core/events';
import type { History } from '@/core/navigation/convertHistory';
import type { SavingParams } from '@/core/navigation/openTab';

/** A bound bank card, for the one page or the other, and a first security password. */
type Change = 'bindbanksucc' | 'savingBindbankSucc' | 'securityThread';

interface ShownPage {
  /** The place of this page among the money pages. */
  page: NonNullable<SavingParams['page']>;
  /** The one that shows; missing where the page stands alone. */
  index: number | undefined;
  history: History;
  /** Told which change made it necessary, if it wasn't the member who came. */
  load: (change?: Change) => void;
  /** Changes after which what was loaded no longer holds. The same list at each drawing. */
  outdatedBy?: readonly Change[];
}

/**
 * Loads a money page whenever the member comes to see it: once for each opening, each press on its tab, and each
 * return after something has changed. A page that nobody sees waits until it shows, so that no veil or prompt of its
 * own covers what does.
 */
export function useShownPage({ page, index = page, history, load, outdatedBy = NONE }: ShownPage): void {
  const outdated = useRef<{ change?: Change } | undefined>({});
  const soon = useRef<ReturnType<typeof setTimeout>>(undefined);
  const loadIfShown = useEffectEvent(() => {
    if (!outdated.current || index !== page || !history.isFocused()) return;
    const { change } = outdated.current;
    outdated.current = undefined;
    load(change);
  });
  useEffect(() => {
    // A page that opens is announced at the same time, and a press on a tab both announces and shows: one load for all.
    const check = () => {
      clearTimeout(soon.current);
      soon.current = setTimeout(loadIfShown);
    };
    const outdate = (change?: Change) => {
      outdated.current = { change };
      check();
    };
    check();
    const stops = [
      appEvents.on('saving', (shown) => shown === page && outdate()),
      ...outdatedBy.map((change) => appEvents.on(change, () => outdate(change))),
      history.addListener('focus', check),
    ];
    return () => {
      clearTimeout(soon.current);
      for (const stop of stops) stop();
    };
  }, [page, history, outdatedBy]);
}

const NONE: never[] = [];
