/*
 * Draws one game of a collection as a pressable row, with its picture, up to three kinds of text
 * and an arrow. The list around it decides what a press does; the handler goes through usePressOn
 * together with the game. The row itself is 82 high, ten less than ROW_HEIGHT, and
 * collectionStyles.row adds the missing 5 above and 5 below, so the three have to change together.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { CollectedGame } from '@/api/gameTypes';
import { AppPressable } from '@/common/components/AppPressable';
import { usePressOn } from '@/common/tools/usePressOn';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { GamePicture } from './GamePicture';

/** Of a row with the room around it. */
export const ROW_HEIGHT = 92;

interface Props {
  game: CollectedGame;
  /** When it was played, or how often. */
  note?: string;
  onPress: () => void;
}

/** A game that the member marked or played. */
export function CollectedGameRow({ game, note, onPress }: Props) {
  // A game without a name is titled with its apiName. In the line below, filter(Boolean) drops a
  // missing part, so that no separator is left standing alone.
  const { name, apiName, apiTypeName } = game;
  return (
    <AppPressable style={styles.row} {...usePressOn(game, onPress)}>
      <GamePicture game={game} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name || apiName}
        </Text>
        <Text style={styles.kind} numberOfLines={1}>
          {[apiTypeName, apiName].filter(Boolean).join('  ')}
        </Text>
        {note ? (
          <Text style={styles.note} numberOfLines={2}>
            {note}
          </Text>
        ) : null}
      </View>
      <Image source={require('@/images/list_icon_right.webp')} style={styles.arrow} />
    </AppPressable>
  );
}

/**
 * At its fullest the text takes 20 + 16 + 30 for a note of two lines, and 2 for the gaps: 68 of
 * the 80 inside the borders.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT - 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: AppTheme.LINE_COLOR,
    backgroundColor: AppTheme.SECTION_COLOR,
  },
  texts: { flex: 1, gap: 1 },
  name: { fontSize: 15, lineHeight: 20, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  kind: { fontSize: 12, lineHeight: 16, color: onPage(AppTheme.SUB_FONT_COLOR) },
  note: { fontSize: 11, lineHeight: 15, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  arrow: { width: 12, height: 12 },
});
