/*
 * Shows the marked games, each in a row that opens the game when pressed and uncovers a removal
 * button when swiped. The store's getFavorites feeds the paged list through wholeList. A removal
 * runs through offerRemoval, which calls back only after the site's consent, and the list is then
 * corrected on the spot and loaded again.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import type { CollectedGame } from '@/api/gameTypes';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { usePagedList } from '@/common/components/records/usePagedList';
import { t } from '@/core/i18n/i18n';
import { wholeList } from '@/core/wholeList';
import { CollectedGameList } from './CollectedGameList';
import { CollectedGameRow } from './CollectedGameRow';
import { collectionStyles } from './collectionStyles';
import { type FavoritesStore, offerRemoval, play } from './FavoritesWorker';
import { SwipeRow } from './SwipeRow';

/**
 * Stands outside the component so that opensWith is the same object at each render.
 */
const ALL = {};

/** The games that the member marked. */
export function FavoriteGameList({ store }: { store: FavoritesStore }) {
  const { isCommonSport, noLike, lm_noLike } = useEmptyImages();
  const list = usePagedList(
    wholeList<object, CollectedGame[], CollectedGame>(store.getFavorites, (games) => games),
    { opensWith: ALL },
  );
  const { edit, refresh } = list;
  // Built anew only when the store or one of the two list functions changes, not at each render.
  const renderRow = useCallback(
    (game: CollectedGame) => (
      <View style={collectionStyles.row}>
        <SwipeRow
          label={t('view.local.mineFavorites.cancelCollection')}
          onDelete={() =>
            offerRemoval(game, store, () => {
              // Goes by id: with 7 removed, rows 5, 7, 9 become 5, 9 before the new answer is
              // there.
              edit((games) => games.filter(({ id }) => id !== game.id));
              // An answer from before would bring it back, and removing it again would mark it anew.
              void refresh();
            })
          }
        >
          <CollectedGameRow game={game} onPress={() => play(game)} />
        </SwipeRow>
      </View>
    ),
    [store, edit, refresh],
  );
  return (
    <CollectedGameList
      list={list}
      renderRow={renderRow}
      empty={{
        img: isCommonSport ? lm_noLike : noLike,
        text: t('view.local.mineFavorites.collectYourFavoriteGames'),
      }}
    />
  );
}
