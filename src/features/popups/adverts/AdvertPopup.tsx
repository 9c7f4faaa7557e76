/*
 * Decides when the adverts open: on mount and on a comeback it asks whether they were silenced for
 * today, and if not, wants them shown. `usePopup` then has the last word.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { AdvertItem } from '@/api/types';
import { FirstUse } from '@/common/components/FirstUse';
import { formatToSiteDate } from '@/common/tools/formatDate';
import { notToday } from '@/common/tools/notToday';
import { recordsIn } from '@/core/http/read';
import { useAppSelector } from '@/store/hooks';
import { useComeback } from '../useComeback';
import { usePopup } from '../usePopup';

const loadAdverts = () => import('./HomePageModal');
/**
 * One shared array, so that missing adverts don't give the memo below a new dependency on each
 * render.
 */
const NONE: readonly AdvertItem[] = [];

/** Adverts come with each new lobby, unless the member has had enough of them today. */
export function AdvertPopup({ adverts = NONE }: { adverts?: readonly AdvertItem[] }) {
  const [isWanted, setWanted] = useState(false);
  const zone = useAppSelector(({ config }) => config.siteTimezone);
  const list = useMemo(() => {
    const now = formatToSiteDate(Date.now(), zone);
    return recordsIn(adverts).filter(
      ({ start_time }) => !start_time || formatToSiteDate(start_time, zone) <= now,
    );
  }, [adverts, zone]);
  const show = async () => {
    if (!(await notToday.isChosen('AdShowOneTimes'))) setWanted(true);
  };
  const begin = useEffectEvent(() => void show());
  useEffect(() => begin(), []);
  useComeback(() => void show());
  // The wish may come before the home data. It waits in `isWanted` until the list has something to
  // show.
  const isShown = usePopup('adverts', isWanted && list.length > 0);
  return isShown ? <FirstUse load={loadAdverts} props={{ list, onClose: () => setWanted(false) }} /> : null;
}
