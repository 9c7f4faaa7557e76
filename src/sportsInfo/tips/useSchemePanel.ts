import { useEffect, useState } from 'react';
import { usePagedList } from '@/common/components/records/usePagedList';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { BrokeNewsContainer } from '../request/infoContainers';
import type { MatchEvent, SchemeRecord } from '../request/records';
import { sharedSchemes } from '../sharedRows';
import { useIsLogin } from '../signIn';

const { getMatchList, getProgramList } = BrokeNewsContainer.store;

/** Sports that have a tag of their own, by the server's numbers; -1 are all others. */
export type SportTag = 0 | 1 | 2 | -1;

interface Query {
  sportTypeId: SportTag;
  schemeCountNotZero: boolean;
  isHot: boolean;
}

const matchPages = infoPages<Query, MatchEvent>(getMatchList);
const tipPages = infoPages<Query, SchemeRecord>(getProgramList, { key: ({ id }) => id });

/** What the tips home lists: matches that have tips, or the tips themselves, of one sport or all. */
export function useSchemePanel() {
  const isLogin = useIsLogin();
  const [{ tab, sport }, choose] = useState<{ tab: 'matches' | 'tips'; sport: SportTag }>({
    tab: 'matches',
    sport: 0,
  });
  const [isHot, setHot] = useState(false);
  const matches = usePagedList(matchPages, { tell });
  const tips = usePagedList(tipPages, { tell });
  sharedSchemes.useIn(tips.edit);
  const shown = tab === 'matches' ? matches : tips;
  const { search } = shown;
  const wantsHot = tab === 'tips' && isHot;

  useEffect(() => {
    if (isLogin) void search({ sportTypeId: sport, schemeCountNotZero: tab === 'matches', isHot: wantsHot });
  }, [isLogin, tab, sport, wantsHot, search]);

  return {
    isLogin,
    tab,
    sport,
    isHot,
    matches,
    tips,
    isRefreshing: isLogin && shown.isRefreshing,
    setHot,
    /** Another kind of list begins with all sports. */
    setTab: (next: typeof tab) => choose((now) => (now.tab === next ? now : { tab: next, sport: 0 })),
    setSport: (next: SportTag) => choose((now) => ({ ...now, sport: next })),
    refresh: () => {
      if (isLogin) void shown.refresh();
    },
  };
}
