/*
 * Puts two lists of games behind two tabs in the header. The selected index is the one piece of
 * state: it marks the tab and picks the list below. Only that list is mounted, so whatever the
 * other one held, such as its chosen order, is gone after a switch. Both lists work on the same
 * store, which the container passes in.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { TabStrip } from '@/common/components/pager/TabStrip';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK, RESTING_HEADER_INK } from '@/theme/ink';
import { FavoritesContainer } from '../mineContainers';
import { FavoriteGameList } from './FavoriteGameList';
import { RecentGameList } from './RecentGameList';

/** The games that the member marked, and those played last. A list is loaded each time it is turned to. */
function MyCollection({ store }: ScreenProps<typeof FavoritesContainer>) {
  // Both come from the navigation parameters: sections picks the tab to open on, and angle is
  // handed to the header.
  const { sections = 0, angle } = paramsOf(store.history, 'myCollection');
  // A missing sections or 0 opens the favourites, anything truthy the recent games: 2 also gives
  // 1. It is read as a starting value only, so later parameters do not move the tab.
  const [selected, select] = useState(sections ? 1 : 0);
  // The order has to match the choice of list below, where index 0 means favourites and 1 recent
  // games.
  const titles = [t('view.local.mineFavorites.myCollection'), t('view.local.mineFavorites.recentlyPlayed')];
  return (
    <View style={styles.page}>
      <NavHeader angle={angle}>
        <TabStrip
          count={titles.length}
          index={selected}
          onIndex={select}
          renderTab={(index, isSelected) => (
            <>
              <Text style={[styles.title, !isSelected && styles.resting]} numberOfLines={1}>
                {titles[index]}
              </Text>
              <View style={[styles.mark, isSelected && styles.selectedMark]} />
            </>
          )}
          contentStyle={styles.tabs}
          tabStyle={styles.tab}
        />
      </NavHeader>
      {selected ? <RecentGameList store={store} /> : <FavoriteGameList store={store} />}
    </View>
  );
}

export default FavoritesContainer(MyCollection);

const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  tabs: { flexGrow: 1, justifyContent: 'center', gap: 22 },
  tab: { height: 44, justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: '600', color: HEADER_INK },
  resting: { fontWeight: '400', color: RESTING_HEADER_INK },
  mark: { position: 'absolute', bottom: 3, alignSelf: 'center', width: 24, height: 3, borderRadius: 2 },
  selectedMark: { backgroundColor: HEADER_INK },
});
