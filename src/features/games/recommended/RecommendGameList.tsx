/*
 * Shows a tab's groups as a list of provider cards, or an empty picture when there are none. The
 * tab decides the rest: on the activities tab each card gets its provider's promotion and no
 * badges, on the other it is the reverse. Presses in the cards pass straight through to the
 * parent.
 */
import { FlatList, StyleSheet } from 'react-native';
import type { GameEntry, TagGameGroups } from '@/api/gameTypes';
import { EmptyView } from '@/common/components/empty/EmptyView';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { LowerInset } from '@/common/components/LowerInset';
import { t } from '@/core/i18n/i18n';
import { FreshGames } from '../grid/FreshGames';
import { GameGroupCard } from './GameGroupCard';
import type { GameTag } from './useTagGameGroups';

interface Props {
  /** Nothing until they have come. */
  groups?: TagGameGroups;
  tagId: GameTag;
  onMore: (group: GameEntry) => void;
  onGame: (game: GameEntry) => void;
}

/** Games by provider, a card for each. */
export function RecommendGameList({ groups, tagId, onMore, onGame }: Props) {
  const { isCommonSport, lm_noGame, noGame } = useEmptyImages();
  const isActivity = tagId === 'ActivityGame';
  // Groups not yet given, an answer without games and an empty list all end here, so below this
  // line there is a first group for FreshGames.
  if (!groups?.games?.length) {
    return (
      <EmptyView
        img={isCommonSport ? lm_noGame : noGame}
        text={t(isActivity ? 'view.local.game.noActivities' : 'view.local.game.noGames')}
        style={styles.empty}
      />
    );
  }
  // Promotions are looked up by the group's apiId. A provider without one gets undefined, and its
  // card simply has no banner.
  return (
    <FreshGames first={groups.games[0]} style={styles.page}>
      <FlatList
        // Another tab's cards begin at their top.
        key={tagId}
        style={styles.page}
        contentContainerStyle={styles.cards}
        data={groups.games}
        keyExtractor={(_group, index) => String(index)}
        renderItem={({ item }) => (
          <GameGroupCard
            group={item}
            activity={isActivity ? groups.gameActivity?.[item.apiId] : undefined}
            hasBadges={!isActivity}
            onMore={onMore}
            onGame={onGame}
          />
        )}
        ListFooterComponent={LowerInset}
        initialNumToRender={4}
      />
    </FreshGames>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { paddingTop: 12.5 },
  empty: { backgroundColor: 'transparent' },
});
