import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { AdvertItem } from '@/api/types';
import { FirstUse } from '@/common/components/FirstUse';
import { notToday } from '@/common/tools/notToday';
import { useComeback } from '../useComeback';
import { usePopup } from '../usePopup';

const loadAdverts = () => import('./HomePageModal');
const NONE: readonly AdvertItem[] = [];

/** Adverts come with each new lobby, unless the member has had enough of them today. */
export function AdvertPopup({ adverts = NONE }: { adverts?: readonly AdvertItem[] }) {
  const [isWanted, setWanted] = useState(false);
  const list = useMemo(() => adverts.filter(({ start_time = 0 }) => start_time <= Date.now()), [adverts]);
  const show = async () => {
    if (!(await notToday.isChosen('AdShowOneTimes'))) setWanted(true);
  };
  const begin = useEffectEvent(() => void show());
  useEffect(() => begin(), []);
  useComeback(() => void show());
  const isShown = usePopup('adverts', isWanted && list.length > 0);
  return isShown ? <FirstUse load={loadAdverts} props={{ list, onClose: () => setWanted(false) }} /> : null;
}
