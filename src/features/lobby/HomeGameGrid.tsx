import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameEntry, RecommendMatch } from '@/api/gameTypes';
import { LongList } from '@/common/components/longPage/LongList';
import { chunk } from '@/common/tools/chunk';
import { useLanguage } from '@/core/i18n/useLanguage';
import { playMusic } from '@/core/sound/playSound';
import { GameCell, ROW_HEIGHT } from '@/features/games/grid/GameCell';
import { GameRow } from '@/features/games/grid/GameRow';
import { launchGame } from '@/features/games/launch/launchGame';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { HotMatchCarousel } from './HotMatchCarousel';

const COLUMNS = 4;
const TEXT = onPage(AppTheme.COLOR_5);
const ACCENT = onPage(AppTheme.COLOR_3);
const HOT = -2;
/** In place of a provider's id: the way to the recommended games. */
const RECOMMENDED = -1;

interface Props {
  data: readonly GameEntry[];
  /** The category on whose page the tiles stand; without it, each has its own. */
  apiType?: number;
  /** Whether the lottery's providers have tabs of their own: its tiles then are games. */
  level?: boolean;
  isShowIcon?: boolean;
  recommendList?: readonly RecommendMatch[];
}

/** Games, or providers, in rows of four. */
export const HomeGameGrid = memo(function HomeGameGrid({
  data,
  apiType,
  level,
  isShowIcon = false,
  recommendList = [],
}: Props) {
  // The matches have words of their own.
  useLanguage();
  const rows = useMemo(() => chunk(data, COLUMNS), [data]);
  const open = useCallback(
    (game: GameEntry) => {
      void playMusic('normal');
      void launchGame({ ...game, apiType: apiType ?? game.apiType, level }, 'home');
    },
    [apiType, level],
  );
  const renderGame = useCallback(
    (game: GameEntry) => (
      <GameCell
        game={game}
        onPress={open}
        marks={isShowIcon ? 'all' : 'none'}
        color={game.apiId === RECOMMENDED ? ACCENT : TEXT}
      />
    ),
    [open, isShowIcon],
  );
  return (
    <View style={styles.grid}>
      {apiType === HOT && recommendList.length ? <HotMatchCarousel recommendList={recommendList} /> : null}
      <LongList
        count={rows.length}
        rowHeight={ROW_HEIGHT}
        renderRow={(row) => <GameRow games={rows[row] ?? []} renderGame={renderGame} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({ grid: { paddingVertical: 10 } });
