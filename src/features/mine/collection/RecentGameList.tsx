/*
 * Shows the games played last, ordered by time or by number of plays, with a note on each row that
 * fits the order. The sort state drives the buttons and the notes, while the rows come from
 * usePagedList, which asks store.fetchData. The two are not tied together by themselves: sortBy
 * has to update the state and start a search with the same value.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CollectedGame } from '@/api/gameTypes';
import { AppPressable } from '@/common/components/AppPressable';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { usePagedList } from '@/common/components/records/usePagedList';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { t } from '@/core/i18n/i18n';
import { wholeList } from '@/core/wholeList';
import { useAppSelector } from '@/store/hooks';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';
import { CollectedGameList } from './CollectedGameList';
import { CollectedGameRow } from './CollectedGameRow';
import { collectionStyles } from './collectionStyles';
import { type FavoritesStore, play } from './FavoritesWorker';

/**
 * These values do three jobs: they go into the search as they are, choose the kind of note, and
 * pick the text of each button.
 */
type Sort = 'loginTime' | 'playCount';
/**
 * The order in which the buttons stand.
 */
const SORTS: Sort[] = ['loginTime', 'playCount'];

/**
 * Both texts are functions that take the value to be shown. A game without a playCount is noted as
 * played 0 times, and a time is written in the given timezone with '.' handed to the formatter.
 */
const noteOf = ({ loginTime, playCount = 0 }: CollectedGame, sort: Sort, timezone: string) =>
  sort === 'playCount'
    ? t('view.local.mineFavorites.playCount')(playCount)
    : t('view.local.mineFavorites.loginTime')(stringFromTimestampWithHms(loginTime, timezone, '.'));

/** The games that the member played last. */
export function RecentGameList({ store }: { store: FavoritesStore }) {
  const { isCommonSport, noGame, lm_noGame } = useEmptyImages();
  const timezone = useAppSelector(({ config }) => config.timezone);
  const [sort, setSort] = useState<Sort>('loginTime');
  // Keeps the object of the first render, { sort: 'loginTime' }. Written inline, opensWith would
  // be a new object each time and would follow the sort, although a new order is asked for through
  // list.search.
  const [opening] = useState({ sort });
  const list = usePagedList(
    wholeList<{ sort: Sort }, CollectedGame[], CollectedGame>(store.fetchData, (games) => games),
    { opensWith: opening },
  );
  // noteOf reads sort and timezone, so both must be dependencies; without them the rows would keep
  // notes of the former order.
  const renderRow = useCallback(
    (game: CollectedGame) => (
      <View style={collectionStyles.row}>
        <CollectedGameRow game={game} note={noteOf(game, sort, timezone)} onPress={() => play(game)} />
      </View>
    ),
    [sort, timezone],
  );
  const sortBy = (chosen: Sort) => {
    // A press on the order already chosen asks for nothing.
    if (chosen === sort) return;
    // Set ahead of the search, so the button and the notes change without waiting for the answer.
    setSort(chosen);
    void list.search({ sort: chosen });
  };
  // Nothing is there to be sorted; while another order is on its way, its button stays.
  const isEmpty = list.phase === 'shown' && !list.rows.length;
  // The buttons stand outside the list, so they are not part of what it scrolls or replaces with
  // its empty picture.
  return (
    <>
      {isEmpty ? null : (
        <View style={styles.sorts} role="radiogroup">
          {SORTS.map((each) => (
            <AppPressable
              key={each}
              style={[styles.sort, each === sort && styles.chosen]}
              onPress={() => sortBy(each)}
              hitSlop={{ top: 7, bottom: 7 }}
              role="radio"
              aria-checked={each === sort}
            >
              <Text style={[styles.text, each === sort && styles.chosenText]}>
                {t('view.local.mineFavorites.playedType')(each)}
              </Text>
            </AppPressable>
          ))}
        </View>
      )}
      <CollectedGameList
        list={list}
        renderRow={renderRow}
        empty={{
          img: isCommonSport ? lm_noGame : noGame,
          text: t('view.local.mineFavorites.playedGamesRecently'),
        }}
      />
    </>
  );
}

/**
 * A button is 30 high, and the hitSlop of 7 above and below makes 44 to press on.
 */
const styles = StyleSheet.create({
  sorts: { flexDirection: 'row', gap: 10, paddingHorizontal: 15, paddingTop: 12 },
  sort: {
    minWidth: 88,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: AppTheme.LINE_COLOR,
    backgroundColor: AppTheme.SECTION_COLOR,
  },
  chosen: { borderColor: AppTheme.PRIMARY_BTN, backgroundColor: AppTheme.PRIMARY_BTN },
  text: { fontSize: 13, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  chosenText: { color: BUTTON_INK },
});
