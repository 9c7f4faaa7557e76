/*
 * Decides what stands in the games' place: a failure with a retry, a loading notice, an empty
 * picture, or the page of games with its footer. The checks run in that order on the state shared
 * by the lobby's controller. Retry and refresh go to the service, whose new state comes back
 * through the same controller.
 */
import { StyleSheet } from 'react-native';
import { EmptyView } from '@/common/components/empty/EmptyView';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { LongPage } from '@/common/components/longPage/LongPage';
import { ListFooter } from '@/common/components/records/ListFooter';
import { ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { RefreshControl } from '@/platform/refreshControl';
import { FreshGames } from '../grid/FreshGames';
import { GameGrid } from './GameGrid';
import { GameLineList } from './GameLineList';
import type { Layout } from './lobbyLook';
import { useSubPageController } from './SubPageContext';

/** Every game of this tab has a promotion: badges would say nothing there. */
const ACTIVITY_TAB = 'ActivityGame';

/** The games of the chosen tab, or why there are none. */
export function GamePanel({ layout }: { layout: Layout }) {
  const { games, tags, selectedTab, service } = useSubPageController();
  const { isCommonSport, lm_noGame, noGame } = useEmptyImages();

  // Failed tags end here even when the games themselves have come, so this check stands before
  // those on the games.
  if (tags === 'failed' || games.phase === 'failed') {
    return <ListFailed onRetry={() => void service.retry()} />;
  }
  // Emptiness is judged only after this, so a list still on its way isn't taken for one without
  // games.
  if (games.phase !== 'shown') return <ListLoading />;
  if (!games.rows.length) {
    const img = isCommonSport ? lm_noGame : noGame;
    return <EmptyView img={img} text={t('view.local.game.noData')} style={styles.empty} />;
  }
  const Games = layout === 'simple' ? GameGrid : GameLineList;
  // The layout is part of the key, so switching it mounts a new page instead of reusing the old
  // one with rows of another height.
  return (
    <LongPage
      key={`${games.question} ${layout}`}
      style={styles.list}
      contentContainerStyle={styles.games}
      refreshControl={
        <RefreshControl refreshing={games.isRefreshing} onRefresh={() => void service.refresh()} />
      }
    >
      <FreshGames first={games.rows[0]}>
        <Games hasBadges={selectedTab !== ACTIVITY_TAB} />
      </FreshGames>
      <ListFooter list={games} end={t('view.local.game.lastPage')} />
    </LongPage>
  );
}

const styles = StyleSheet.create({
  /** A little room stays at both sides. */
  list: { flex: 1, width: 365 * UIMacro.WIDTH_PERCENT },
  games: { paddingTop: 12 },
  empty: { backgroundColor: 'transparent' },
});
