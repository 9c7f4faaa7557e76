/*
 * Draws a page of games as a grid, as a note that there are none, or, for a group with tabs, as a
 * pager over its providers. Each provider's page is a GamePage again, with the provider as its
 * group. The last choice of provider is kept outside the components, by category code, so it is
 * still there when a page is mounted again.
 */
import { memo, useMemo, useState } from 'react';
import type { RecommendMatch } from '@/api/gameTypes';
import { Pager } from '@/common/components/pager/Pager';
import { useLanguage } from '@/core/i18n/useLanguage';
import { UIMacro } from '@/core/screenMetrics';
import { Category } from '@/features/games/launch/LaunchEntry';
import { ProviderTabBar } from './GameTypeTabBar';
import { HomeGameGrid } from './HomeGameGrid';
import { NoGames } from './NoGames';
import { codeOf, type GameGroup, hasTabs, tilesOf } from './tilesOf';

export const PAGE_WIDTH = Math.round(355 * UIMacro.WIDTH_PERCENT);
const HOT = -2;

/** Of each category, the provider whose games the member looked at last in this run. */
const shownProviders = new Map<number, number>();

interface Props {
  group: GameGroup;
  /** Whether the lottery's providers have tabs. */
  lotteryLevel?: boolean;
  recommendList: readonly RecommendMatch[];
}

/** The games of a category, or of one provider within it. */
export const GamePage = memo(function GamePage({ group, lotteryLevel, recommendList }: Props) {
  // A page without games says so.
  useLanguage();
  const tiles = useMemo(() => tilesOf(group), [group]);
  const code = codeOf(group);
  if (hasTabs(group)) {
    return <ProviderPages group={group} lotteryLevel={lotteryLevel} recommendList={recommendList} />;
  }
  // A HOT page without tiles is not empty while there are recommended matches, since the grid gets
  // those as well.
  if (!tiles.length && !(code === HOT && recommendList.length)) return <NoGames />;
  return (
    <HomeGameGrid
      data={tiles}
      apiType={code}
      level={lotteryLevel}
      isShowIcon={code === Category.freeTry || code === HOT}
      recommendList={recommendList}
    />
  );
});

function ProviderPages({ group, ...page }: Props) {
  const code = codeOf(group);
  const providers = group.siteApis ?? [];
  // Begins with the provider last chosen in this category, or else the first. The map is read on
  // mounting only; after that the state leads.
  const [chosen, setChosen] = useState(() => shownProviders.get(code) ?? 0);
  // The list may have become shorter since the choice: a choice of 5 among 3 providers shows the
  // one at 2. The choice itself is left alone, so it holds again if the list grows back.
  const index = Math.min(chosen, providers.length - 1);
  // Tabs and pager both report here, which keeps a tap and a swipe in step.
  const select = (next: number) => {
    shownProviders.set(code, next);
    setChosen(next);
  };
  return (
    <>
      <ProviderTabBar
        groups={providers}
        index={index}
        onIndex={select}
        hasUnderline={code !== Category.lottery}
      />
      <Pager
        width={PAGE_WIDTH}
        count={providers.length}
        index={index}
        onIndex={select}
        renderPage={(at) => <GamePage group={providers[at] ?? {}} {...page} />}
      />
    </>
  );
}
