/*
 * Shows the groups of games of the chosen tab and leads on from them, either into a game or into
 * the lobby of one provider. useTagGameGroups holds the tab, its groups and the phase; the page
 * calls load at opening, on a change of tab and on a retry, and draws what the phase allows.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameEntry } from '@/api/gameTypes';
import { gradientFill } from '@/common/components/gradientFill';
import { ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import type { ScreenProps } from '@/containers/createContainer';
import { paramsOf } from '@/core/navigation/convertHistory';
import { RecommendGameContainer } from '@/features/games/gameContainers';
import { AppTheme } from '@/theme/AppTheme';
import { launchGame } from '../launch/launchGame';
import { RecommendGameList } from './RecommendGameList';
import { RecommendTabBar } from './RecommendTabBar';
import { useTagGameGroups } from './useTagGameGroups';

/** What the site recommends, and the games of its promotions. */
function RecommendGamePage({ store, action }: ScreenProps<typeof RecommendGameContainer>) {
  const { history, getTagGameGroupByApi } = store;
  const { sections = 0, angle = 249 } = paramsOf(history, 'recommendGame');
  // Only a sections value of 1 opens the activities first; without the parameter the recommended
  // games come first.
  const first = sections === 1 ? 'ActivityGame' : 'RecommendGame';
  const { tag, groups, phase, load } = useTagGameGroups(getTagGameGroupByApi, first);
  // void drops what load returns, as an effect may return nothing but a cleanup function.
  useEffect(() => void load(first), [load, first]);

  const launch = useCallback((game: GameEntry) => void launchGame(game, 'recommended'), []);
  const openLobby = ({ apiId, apiTypeId, name, cover = '' }: GameEntry) => {
    // Stored before the push, so the lobby finds its provider on opening. With parentApiType 0,
    // providersOf falls back to apiTypeId for the category.
    action.storeElectGameType({ apiId, apiTypeId, name, cover, listType: 'simple', parentApiType: 0 });
    history.push('electronicGame', { tagId: tag });
  };
  return (
    <View style={styles.page}>
      <RecommendTabBar angle={angle} tag={tag} onSelect={(next) => next === tag || void load(next)} />
      {phase === 'loading' ? <ListLoading /> : null}
      {phase === 'failed' ? <ListFailed onRetry={() => void load(tag)} /> : null}
      {phase === 'shown' ? (
        <RecommendGameList groups={groups} tagId={tag} onMore={openLobby} onGame={launch} />
      ) : null}
    </View>
  );
}

export default RecommendGameContainer(RecommendGamePage);

const styles = StyleSheet.create({ page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) } });
