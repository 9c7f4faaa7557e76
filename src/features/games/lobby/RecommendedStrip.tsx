import { FlatList, StyleSheet } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { FreshGames } from '../grid/FreshGames';
import { GameCell } from '../grid/GameCell';
import { Category } from '../launch/LaunchEntry';
import { HEADER_INK } from './lobbyLook';
import { useSubPageController } from './SubPageContext';

const CARDS = 5;
/** What the site recommends are slots: they don't belong beside lotteries and cards, nor are they for free. */
const WITHOUT: readonly number[] = [Category.freeTry, Category.lottery, CARDS];

/** The site's recommended games, above those of the provider. */
export function RecommendedStrip() {
  const { recommended, currentGameSet, onItemClick } = useSubPageController();
  if (!recommended.length || WITHOUT.includes(Number(currentGameSet.parentApiType))) return null;
  return (
    <FreshGames first={recommended[0]} style={styles.strip}>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.games}
        data={recommended}
        keyExtractor={(_game, index) => String(index)}
        renderItem={({ item }) => (
          <GameCell game={item} onPress={onItemClick} marks="all" color={HEADER_INK} />
        )}
      />
    </FreshGames>
  );
}

const styles = StyleSheet.create({
  strip: { height: 135 * UIMacro.WIDTH_PERCENT },
  games: { gap: 14, paddingHorizontal: 15, paddingTop: 16 },
});
