/*
 * Shows categories of games as a strip of tabs above pages that can be turned. Both are drawn from
 * the same list and share one index: whichever of them the member uses reports the new place, and
 * the other follows. Each page holds a grid of its tag's games, or a notice where the tag has
 * none.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { TagCategory } from '@/api/gameTypes';
import { LongPage } from '@/common/components/longPage/LongPage';
import { Pager } from '@/common/components/pager/Pager';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { screenHeight, screenWidth } from '@/core/screenMetrics';
import { FreshGames } from '@/features/games/grid/FreshGames';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { HomeGameGrid } from './HomeGameGrid';
import { NoGames } from './NoGames';

const WIDTH = Math.round(screenWidth - 25);
/**
 * Three quarters of the screen, so 600 on one 800 high. The sheet around the panel slides by this
 * same number; were the two to differ, it would stop short or go too far.
 */
export const PANEL_HEIGHT = Math.round(screenHeight * 0.75);
const ABOVE = 5;
const TABS = 42;

/** More electronic games under their tags. The first tag is the member's own: the games they marked. */
export function MoreGamesPanel({ categoryGameList = [] }: { categoryGameList?: readonly TagCategory[] }) {
  const [index, setIndex] = useState(0);
  // The tabs share the width evenly: four of them on a screen 375 wide get (375 - 15) / 4 = 90
  // each.
  const tabWidth = (screenWidth - 15) / categoryGameList.length;
  const drawTab = (at: number, isSelected: boolean) => {
    // `title` stands in where a tag has no `tagName`. The empty object covers an index without a
    // category.
    const { tagName, title } = categoryGameList[at] ?? {};
    return (
      <>
        <Text style={[styles.tab, isSelected && styles.selected]} numberOfLines={1}>
          {tagName ?? title}
        </Text>
        {isSelected ? <View style={styles.underline} /> : null}
      </>
    );
  };
  const drawPage = (at: number) => {
    const games = categoryGameList[at]?.tagData ?? [];
    // Goes by place, not by name: an empty first page invites the member to mark games, while any
    // other just says that there are none. No retry is passed, so neither notice can be pressed.
    if (!games.length) return <NoGames reason={at === 0 ? 'noFavourites' : 'empty'} />;
    return (
      <LongPage style={styles.page}>
        <FreshGames first={games[0]}>
          <HomeGameGrid data={games} isShowIcon />
        </FreshGames>
      </LongPage>
    );
  };
  return (
    <View style={styles.panel}>
      <TabStrip
        count={categoryGameList.length}
        index={index}
        onIndex={setIndex}
        renderTab={drawTab}
        tabStyle={[styles.tabPlace, { width: tabWidth }]}
        style={styles.tabs}
      />
      <Pager
        width={WIDTH}
        count={categoryGameList.length}
        index={index}
        onIndex={setIndex}
        renderPage={drawPage}
      />
    </View>
  );
}

/**
 * A page gets what the padding and the tabs leave of the panel: 600 - 5 - 42 = 553. `ABOVE` and
 * `TABS` feed both the styles and this sum, so they change together.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, paddingTop: ABOVE, alignItems: 'center' },
  tabs: { height: TABS, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: AppTheme.COLOR_8 },
  tabPlace: { height: 41, alignItems: 'center', justifyContent: 'center' },
  tab: { fontSize: 14, color: onPage(AppTheme.COLOR_5) },
  selected: { color: onPage(AppTheme.COLOR_3) },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: 40,
    height: 3,
    borderRadius: 3,
    backgroundColor: AppTheme.COLOR_3,
  },
  page: { height: PANEL_HEIGHT - ABOVE - TABS },
});
