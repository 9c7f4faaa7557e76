import type { ApiTypeEntry, GameEntry } from '@/api/gameTypes';
import type { ShownList } from '@/common/components/records/usePagedList';
import { createController } from '@/containers/createController';
import type { GameSet } from '@/store/slices/electron';
import type { LaunchEntry } from '../launch/LaunchEntry';
import type { ElectronicGameService, LobbyState } from './ElectronicGameService';
import type { GameQuestion } from './gamePages';

interface SubPage extends LobbyState {
  games: ShownList<GameQuestion, unknown, GameEntry>;
  service: ElectronicGameService;
  /** The provider whose games show. */
  currentGameSet: GameSet;
  storeElectGameType: (gameSet: GameSet) => void;
  /** The categories in which other providers are found. */
  siteApiRelation: readonly ApiTypeEntry[];
  /** What the site recommends of its electronic games. */
  recommended: readonly GameEntry[];
  onItemClick: (game: LaunchEntry) => void;
}

const [Context, usePage] = createController<SubPage>();

/** What the parts of the games lobby share. */
export const SubPageContext = Context;

export function useSubPageController(): SubPage {
  const page = usePage();
  if (!page) throw new Error('only the games lobby provides this');
  return page;
}
