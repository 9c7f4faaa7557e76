/*
 * Loads the banners of one place and returns them with a function that loads them again. It loads
 * on mount and whenever `place` changes, because load, reload and the effect each depend on the
 * one before.
 */
import { useCallback, useEffect, useState } from 'react';
import { infoSettings } from './infoSettings';
import { read } from './request/read';
import type { Banner, BannerLists } from './request/records';

/** The host's banners for one place. Without an answer those of before stay. */
export function useBanners(place: keyof BannerLists): { banners: readonly Banner[]; reload: () => void } {
  const [banners, setBanners] = useState<readonly Banner[]>([]);
  const load = useCallback(async () => {
    const answer = await infoSettings._getBanner?.();
    // An answer with a code other than "0" does empty the list; only a missing one leaves it.
    if (answer) setBanners(answer.code === '0' ? read.banners(answer.data?.[place]) : []);
  }, [place]);
  // `void` makes this return nothing, as an effect must not return a promise.
  const reload = useCallback(() => void load().catch(() => undefined), [load]);
  useEffect(reload, [reload]);
  return { banners, reload };
}
