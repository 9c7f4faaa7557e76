import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ApiTypeEntry, RecommendMatch } from '@/api/gameTypes';
import { Pager } from '@/common/components/pager/Pager';
import { FreshGames } from '@/features/games/grid/FreshGames';
import { Category } from '@/features/games/launch/LaunchEntry';
import { device } from '@/platform/device';
import { GamePage, PAGE_WIDTH } from './GamePage';
import { CategoryTabBar } from './GameTypeTabBar';
import { hasTabs } from './tilesOf';

interface Props {
  siteApiRelation: readonly ApiTypeEntry[];
  recommendList: readonly RecommendMatch[];
  /** The category on show, by its place in the list. */
  index: number;
  onIndex: (index: number) => void;
}

/** All games of the site, a page for each category. */
export const HomeGameArea = memo(function HomeGameArea({
  siteApiRelation,
  recommendList,
  index,
  onIndex,
}: Props) {
  const content = useMemo(() => [siteApiRelation, recommendList], [siteApiRelation, recommendList]);
  const shown = siteApiRelation[index];
  if (!shown) return null;
  const lottery = siteApiRelation.find(({ apiType }) => apiType === Category.lottery);
  return (
    <View style={styles.area}>
      <CategoryTabBar groups={siteApiRelation} index={index} onIndex={onIndex} />
      <Pager
        width={PAGE_WIDTH}
        count={siteApiRelation.length}
        index={index}
        onIndex={onIndex}
        // Android gives a swipe to the outer pager: the one between providers would never move.
        scrollEnabled={device.platform !== 'android' || !hasTabs(shown)}
        renderPage={(at) => (
          // Others may take their places, and matches that come or go move them. The pager itself can be swiped meanwhile.
          <FreshGames first={content}>
            <GamePage
              group={siteApiRelation[at] ?? {}}
              lotteryLevel={lottery?.level}
              recommendList={recommendList}
            />
          </FreshGames>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({ area: { alignItems: 'center', paddingBottom: 5 } });
