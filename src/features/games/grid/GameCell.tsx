import { memo } from 'react';
import { type ColorValue, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { usePressOn } from '@/common/tools/usePressOn';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { GameMarks, type Marked } from './GameMarks';

const { WIDTH_PERCENT } = UIMacro;
const COVER = 78 * WIDTH_PERCENT;

export const CELL_WIDTH = 80 * WIDTH_PERCENT;
/** Of a row of cells, with the room below it: English names take two lines. Lists count on it. */
export const ROW_HEIGHT = COVER + 42;

export const missingGame = AppTheme.DARKCOLOR
  ? require('@/images/game_icon_missing_small_black.webp')
  : require('@/images/game_icon_missing_small_white.webp');

export interface ShownGame extends Marked {
  name?: string;
  cover?: string;
}

interface Props<Game> {
  game: Game;
  onPress: (game: Game) => void;
  /** Which badges the picture carries. */
  marks?: 'none' | 'activity' | 'all';
  /** Of the name. */
  color?: ColorValue;
}

function Cell<Game extends ShownGame>({
  game,
  onPress,
  marks = 'none',
  color = AppTheme.MAIN_TXT_COLOR,
}: Props<Game>) {
  return (
    <AppPressable style={styles.cell} {...usePressOn(game, onPress)} aria-label={game.name}>
      <RemoteImage uri={game.cover} style={styles.cover} placeholder={false} defaultImage={missingGame} />
      {marks === 'none' ? null : (
        <GameMarks activityCover={game.activityCover} apiIcon={marks === 'all' ? game.apiIcon : undefined} />
      )}
      <Text style={[styles.name, { color }]} numberOfLines={2}>
        {game.name}
      </Text>
    </AppPressable>
  );
}

/** A game's picture, badges and name. It is drawn anew only for another game: keep `onPress` the same. */
export const GameCell = memo(Cell) as typeof Cell;

const styles = StyleSheet.create({
  cell: { width: CELL_WIDTH, height: ROW_HEIGHT, alignItems: 'center' },
  cover: { width: COVER, height: COVER, borderRadius: 10, backgroundColor: AppTheme.COLOR_9 },
  name: { width: '100%', marginTop: 4, fontSize: 12, lineHeight: 15, textAlign: 'center' },
});
