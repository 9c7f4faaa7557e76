import { useCallback, useEffect, useState } from 'react';
import type { ActivityMessage, Id } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { failures } from '@/core/http/failures';
import { latestWins } from '@/core/latestWins';
import { AppToast } from '@/core/overlay/AppToast';
import type { PromotionDetailsStore } from '../apply/PromotionApplyWorker';

/** A promotion as its page shows it. */
export interface ShownPromotion {
  /** As the list had it. Missing where no list is known to have led here. */
  promotion?: ActivityMessage;
  phase: 'loading' | 'shown' | 'failed';
  /** The site's text. */
  detailsHtml?: string;
  /** The red packet that goes with it. */
  detailsById?: string;
}

const LOADING: ShownPromotion = { phase: 'loading' };

/** Loads one promotion's page; without an id, that of the promotion opened last. */
export function usePromotionDetails(
  getActivityById: PromotionDetailsStore['getActivityById'],
  searchId: Id | undefined,
): ShownPromotion & { load: () => Promise<void> } {
  const [question] = useState(latestWins);
  const [shown, setShown] = useState(LOADING);
  const load = useCallback(async () => {
    const isLatest = question();
    setShown(LOADING);
    const stored = ((await CacheTool.getData('promotionItem')) ?? undefined) as ActivityMessage | undefined;
    // Another promotion's name and picture over this one's text would be worse than none.
    const promotion = !searchId || String(stored?.searchId) === String(searchId) ? stored : undefined;
    const id = searchId || promotion?.searchId;
    if (!isLatest()) return;
    setShown({ promotion, phase: 'loading' });
    const answer = id ? await getActivityById({ searchId: id }) : undefined;
    if (!isLatest()) return;
    const { code: detailsHtml, name: detailsById } = answer?.data ?? {};
    const isShown = answer?.code === '0' && typeof detailsHtml === 'string';
    if (answer && answer.code !== '0' && answer.message && !failures.isTold(answer))
      AppToast.error(answer.message);
    setShown(
      isShown ? { promotion, phase: 'shown', detailsHtml, detailsById } : { promotion, phase: 'failed' },
    );
  }, [question, getActivityById, searchId]);
  useEffect(() => {
    void load();
    // Whoever has left needn't hear what comes of it.
    return () => void question();
  }, [load, question]);
  return { ...shown, load };
}
