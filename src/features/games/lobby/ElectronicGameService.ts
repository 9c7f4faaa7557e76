import type { ProviderQuery } from '@/api/gameTypes';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import type { GameSet } from '@/store/slices/electron';
import { Category } from '../launch/LaunchEntry';
import type { GameQuestion } from './gamePages';

const SPORTS = 3;
/** Who taps through the tabs wants the last one, not every one on the way. */
const TAB_SETTLES_AFTER = 500;
/** All games show for a moment before the tab that the lobby was opened for. */
const TAGGED_TAB_AFTER = 2000;

interface LobbyTab {
  title: string;
  key: Id;
}

export interface LobbyState {
  /** "All games" and, once they have come, the provider's tags. */
  tabs: LobbyTab[];
  selectedTab: Id;
  /** How it stands with the tags. Without them no games are asked for. */
  tags: 'loading' | 'shown' | 'failed';
}

/** The list of games, as `usePagedList` gives it. */
interface Games {
  search: (question: GameQuestion) => Promise<void>;
  refresh: () => Promise<void>;
  retry: () => Promise<void>;
  clear: () => void;
}

export const emptyLobby = (): LobbyState => ({
  tabs: [{ title: t('view.container.electronicGames.allGames'), key: '' }],
  selectedTab: '',
  tags: 'loading',
});

/** Asks for what one lobby shows, and tells `show` of its tabs. The latest question wins. */
export class ElectronicGameService {
  private state = emptyLobby();
  private provider: ProviderQuery = { 'search.apiId': '', 'search.apiTypeId': '' };
  /** Stays in force while paging and refreshing, until another tab or provider is chosen. */
  private name = '';
  /** On the way to a tab: to one that the member has tapped, or to the one that the lobby was opened for. */
  private change: ReturnType<typeof setTimeout> | undefined;
  private readonly question = latestWins();

  constructor(
    private readonly show: (state: LobbyState) => void,
    private readonly games: Games,
  ) {}

  /** Opens the lobby on a provider, and moves on to the tab `tagId` if there is one. */
  initPage({ apiId, apiTypeId, parentApiType }: GameSet, tagId?: Id): Promise<void> {
    this.provider = { 'search.apiId': apiId, 'search.apiTypeId': apiTypeId };
    if (Number(parentApiType) === Category.freeTry) this.provider.isTrial = true;
    this.name = '';
    return this.getTypesAndData(tagId);
  }

  unmountPage(): void {
    this.question();
    clearTimeout(this.change);
  }

  changeTab(key: Id): void {
    clearTimeout(this.change);
    this.name = '';
    this.games.clear();
    this.tell({ selectedTab: key });
    this.change = setTimeout(() => void this.getGameList(), TAB_SETTLES_AFTER);
  }

  async search(name: string): Promise<void> {
    clearTimeout(this.change);
    this.name = name;
    if (this.state.tags === 'shown') await this.getGameList();
    // Tags that are on their way bring the games that were searched for.
    else if (this.state.tags === 'failed') await this.getTypesAndData();
  }

  /** Sports have no list of games to load again. */
  async refresh(): Promise<void> {
    if (Number(this.provider['search.apiTypeId']) !== SPORTS) await this.games.refresh();
  }

  /** Asks again for what did not come. */
  retry(): Promise<void> {
    return this.state.tags === 'failed' ? this.getTypesAndData() : this.games.retry();
  }

  private async getTypesAndData(tagId?: Id): Promise<void> {
    const isLatest = this.question();
    clearTimeout(this.change);
    this.games.clear();
    this.tell(emptyLobby());
    const answer = await HttpApiMap.origin.getGameTag(this.provider);
    if (!isLatest()) return;
    if (answer?.code !== '0') {
      this.tell({ tags: 'failed' });
      return;
    }
    const tags = recordsIn(answer.data).map(({ key, value }) => ({ title: value, key }));
    this.tell({ tabs: [...this.state.tabs, ...tags], tags: 'shown' });
    const wanted = tags.find(({ key }) => String(key) === String(tagId));
    if (wanted) this.change = setTimeout(() => this.changeTab(wanted.key), TAGGED_TAB_AFTER);
    await this.getGameList();
  }

  private getGameList(): Promise<void> {
    return this.games.search({ provider: this.provider, tag: this.state.selectedTab, name: this.name });
  }

  private tell(fields: Partial<LobbyState>): void {
    this.state = { ...this.state, ...fields };
    this.show(this.state);
  }
}
