import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { EmptyView } from '@/common/components/empty/EmptyView';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { LongPage } from '@/common/components/longPage/LongPage';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { RefreshControl } from '@/platform/refreshControl';
import { GameGrid } from './GameGrid';
import { GameLineList } from './GameLineList';
import type { Layout } from './lobbyLook';
import { useSubPageController } from './SubPageContext';

/** Every game of this tab has a promotion: badges would say nothing there. */
const ACTIVITY_TAB = 'ActivityGame';

/** The games of the chosen tab, or why there are none. */
export function GamePanel({ layout }: { layout: Layout }) {
  const { allGames, list, selectedTab, phase, service } = useSubPageController();
  const [refreshing, setRefreshing] = useState(false);
  const { isCommonSport, lm_noGame, noGame, disconnect } = useEmptyImages();

  if (allGames.length) {
    const refresh = () => {
      setRefreshing(true);
      void service.refresh().finally(() => setRefreshing(false));
    };
    const Games = layout === 'simple' ? GameGrid : GameLineList;
    return (
      <LongPage
        key={`${list} ${layout}`}
        style={styles.list}
        contentContainerStyle={styles.games}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      >
        <Games hasBadges={selectedTab !== ACTIVITY_TAB} />
      </LongPage>
    );
  }
  // The loading veil is up, or about to be.
  if (phase === 'loading') return null;
  if (phase === 'shown') {
    const img = isCommonSport ? lm_noGame : noGame;
    return <EmptyView img={img} text={t('view.local.game.noData')} style={styles.empty} />;
  }
  return (
    <Pressable style={styles.page} onPress={() => void service.retry()} role="button">
      <EmptyView img={disconnect} text={t('view.local.home.pleaseClickRetry')} style={styles.empty} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  /** A little room stays at both sides. */
  list: { flex: 1, width: 365 * UIMacro.WIDTH_PERCENT },
  games: { paddingTop: 12 },
  empty: { backgroundColor: 'transparent' },
});
