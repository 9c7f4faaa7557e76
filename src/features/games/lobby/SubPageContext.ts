import type { ApiTypeEntry, GameEntry } from '@/api/gameTypes';
import { createController } from '@/containers/createController';
import type { GameSet } from '@/store/slices/electron';
import type { LaunchEntry } from '../launch/LaunchEntry';
import type { ElectronicGameService, LobbyState } from './ElectronicGameService';

interface SubPage extends LobbyState {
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
