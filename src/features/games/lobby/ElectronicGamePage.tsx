/*
 * Connects the provider chosen in the store with the lobby's service and hands everything to the
 * parts below through one context. The service reports its tabs through `show` and loads games
 * through the paged list, both of which end up in the context value. Choosing another provider
 * changes currentGameSet, which makes the same service start over. A tap on a game comes back here
 * to be launched.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { paramsOf } from '@/core/navigation/convertHistory';
import { SubpageContainer } from '../gameContainers';
import { Category, type LaunchEntry } from '../launch/LaunchEntry';
import { launchGame } from '../launch/launchGame';
import { ElectronicGameService, emptyLobby } from './ElectronicGameService';
import { ElectronicGameTabs } from './ElectronicGameTabs';
import { gamePages } from './gamePages';
import { SubPageContext } from './SubPageContext';
import { useCategories } from './useCategories';

/** The games of one provider; others of its category are a tap away. */
function ElectronicGamePage({ store, redux, action }: ScreenProps<typeof SubpageContainer>) {
  const { currentGameSet } = redux.electron;
  const { storeElectGameType } = action;
  const [lobby, show] = useState(emptyLobby);
  const [pages] = useState(gamePages);
  const games = usePagedList(pages);
  // Made once, so that the chosen tab, the search and the timers outlive each render.
  const [service] = useState(() => new ElectronicGameService(show, games));
  const { siteApiRelation, recommended } = useCategories(Boolean(redux.useOlderApi));
  const tagId = useRef(paramsOf(store.history, 'electronicGame').tagId);

  useEffect(() => {
    void service.initPage(currentGameSet, tagId.current);
    // It belongs to the provider that the lobby was opened on.
    tagId.current = undefined;
  }, [service, currentGameSet]);
  // Apart from the effect above, so that it runs when the page goes and not at each change of
  // provider.
  useEffect(() => () => service.unmountPage(), [service]);

  const onItemClick = useCallback(
    (game: LaunchEntry) => {
      const { apiId, apiTypeId, parentApiType } = currentGameSet;
      const isTrial = Number(parentApiType) === Category.freeTry;
      // The game's own fields come last and win. One that has only a name and a link takes the ids
      // of the provider that shows, such as 22.
      const entry = { apiId: Number(apiId), apiTypeId: Number(apiTypeId), ...game };
      void launchGame(isTrial ? { ...entry, apiType: Category.freeTry } : entry, 'lobby');
    },
    [currentGameSet],
  );
  const page = useMemo(
    () => ({
      ...lobby,
      games,
      service,
      currentGameSet,
      storeElectGameType,
      siteApiRelation,
      recommended,
      onItemClick,
    }),
    [lobby, games, service, currentGameSet, storeElectGameType, siteApiRelation, recommended, onItemClick],
  );
  return (
    <SubPageContext value={page}>
      <ElectronicGameTabs />
    </SubPageContext>
  );
}

export default SubpageContainer(ElectronicGamePage);
