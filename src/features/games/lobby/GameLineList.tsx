/*
 * Draws the lobby's games as lines of equal height, each with a cover, a name and the provider.
 * GameLineList takes the games, the chosen provider and the press handler from the shared
 * controller, and LongList calls back with an index for the line to draw. Nearing the end is
 * passed on to the controller's list.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { GameEntry } from '@/api/gameTypes';
import { AppPressable } from '@/common/components/AppPressable';
import { LongList } from '@/common/components/longPage/LongList';
import { RemoteImage } from '@/common/components/RemoteImage';
import { usePressOn } from '@/common/tools/usePressOn';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { missingGame } from '../grid/GameCell';
import { GameMarks } from '../grid/GameMarks';
import { useSubPageController } from './SubPageContext';

/**
 * Used both for the line's style and for LongList's rowHeight. The two must agree, or lines would
 * stand elsewhere than the list reckons.
 */
const ROW_HEIGHT = 90;

interface LineProps {
  game: GameEntry;
  /** Under the game's name. */
  provider: string;
  hasBadge: boolean;
  onPress: (game: GameEntry) => void;
}

/**
 * memo skips a line whose four props are the same as before, so a handler or game object made anew
 * on each render would undo it.
 */
const GameLine = memo(({ game, provider, hasBadge, onPress }: LineProps) => (
  <AppPressable style={styles.row} {...usePressOn(game, onPress)} aria-label={game.name}>
    <View>
      <RemoteImage uri={game.cover} style={styles.cover} placeholder={false} defaultImage={missingGame} />
      {hasBadge ? <GameMarks activityCover={game.activityCover} /> : null}
    </View>
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {game.name}
      </Text>
      <Text style={styles.provider} numberOfLines={1}>
        {provider}
      </Text>
    </View>
    <Image
      source={require('@/images/subpage/list_icon_right.webp')}
      style={styles.arrow}
      resizeMode="contain"
    />
  </AppPressable>
));

/** One row for each game. */
export function GameLineList({ hasBadges }: { hasBadges: boolean }) {
  const { games, currentGameSet, onItemClick } = useSubPageController();
  // Made once for the whole list: it depends on the chosen provider, not on the single game.
  const provider = `${t('view.container.electronicGames.allGames')} ${currentGameSet.name}`;
  const drawGame = (row: number) => {
    // An index past the loaded rows gives undefined, and then nothing is drawn.
    const game = games.rows[row];
    return game && <GameLine game={game} provider={provider} hasBadge={hasBadges} onPress={onItemClick} />;
  };
  return (
    <LongList
      count={games.rows.length}
      rowHeight={ROW_HEIGHT}
      renderRow={drawGame}
      onNearEnd={games.onNearEnd}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: ROW_HEIGHT, paddingHorizontal: 8 },
  cover: { width: 78, height: 78, borderRadius: 10, backgroundColor: AppTheme.SECTION_COLOR },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 15, color: AppTheme.MAIN_TXT_COLOR },
  provider: { fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  arrow: { width: 8, height: 14 },
});
