/*
 * Draws one provider's card: its name with a button for more, a promotion banner if there is one,
 * and a sideways list of its games. The card keeps no state and leaves most presses to its parent,
 * giving back the whole group or the pressed game. The banner alone is handled here, by opening
 * its address.
 */
import { FlatList, Image, StyleSheet, Text, View } from 'react-native';
import type { GameEntry } from '@/api/gameTypes';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { openAddress } from '@/platform/openAddress';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { GameCell } from '../grid/GameCell';

/**
 * The 58 is what the card takes from the screen's width: margins of 15 and padding of 14 on both
 * sides, 2 * 15 + 2 * 14. On a screen 375 wide the banner is 317 wide, and its height, width * 90
 * / 317, is 90.
 */
const BANNER_WIDTH = UIMacro.SCREEN_WIDTH - 58;

interface Props {
  /**
   * A provider in the shape of a game entry: its own games are in gameList.
   */
  group: GameEntry;
  /** What the provider's promotion shows and where it leads. */
  activity?: { cover?: string; url?: string };
  /**
   * True marks the games with their activity, false leaves them without marks.
   */
  hasBadges: boolean;
  onMore: (group: GameEntry) => void;
  onGame: (game: GameEntry) => void;
}

/** Some of a provider's games, and the way to the others. */
export function GameGroupCard({ group, activity, hasBadges, onMore, onGame }: Props) {
  // Without an activity or a url this is empty and fails the test for http or https below, so
  // pressing the banner does nothing. Addresses with another scheme are stopped by the same test.
  const { url = '' } = activity ?? {};
  return (
    <ShadowBoxView style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.name} numberOfLines={1}>
          {group.name}
        </Text>
        <AppPressable style={styles.more} onPress={() => onMore(group)}>
          <Text style={styles.moreText}>{t('view.local.game.moreGames')}</Text>
          <Image
            source={require('@/images/hot_module_right.webp')}
            style={styles.arrow}
            resizeMode="contain"
            tintColor={onPage(AppTheme.ASSIST_FONT_COLOR)}
          />
        </AppPressable>
      </View>
      {activity ? (
        <AppPressable
          onPress={() => /^https?:\/\//i.test(url) && void openAddress(url)}
          aria-label={group.name}
        >
          <RemoteImage uri={activity.cover} style={styles.banner} />
        </AppPressable>
      ) : null}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.games}
        contentContainerStyle={styles.row}
        data={group.gameList}
        keyExtractor={(_game, index) => String(index)}
        renderItem={({ item }) => (
          <GameCell game={item} onPress={onGame} marks={hasBadges ? 'activity' : 'none'} />
        )}
        initialNumToRender={5}
      />
    </ShadowBoxView>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    marginBottom: 12.5,
    padding: 14,
    paddingBottom: 4,
    borderRadius: 5,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.08,
    shadowRadius: 5,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, fontSize: 17, color: AppTheme.MAIN_TXT_COLOR },
  more: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  moreText: { fontSize: 14, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  arrow: { width: 8, height: 12 },
  banner: { width: BANNER_WIDTH, height: (BANNER_WIDTH * 90) / 317, marginTop: 8, borderRadius: 15 },
  games: { marginTop: 10 },
  row: { gap: 12, paddingTop: 6 },
});
