import type { GameEntry, ProviderQuery } from '@/api/gameTypes';
import { HttpApiMap } from '@/api/HttpApiMap';
import { paging } from '@/api/paging';
import type { Id } from '@/api/types';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import { AppToast } from '@/core/overlay/AppToast';
import { pagedList } from '@/core/pagedList';
import type { GameSet } from '@/store/slices/electron';
import { Category } from '../launch/LaunchEntry';

const PAGE_SIZE = 20;
const SPORTS = 3;
/** Who taps through the tabs wants the last one, not every one on the way. */
const TAB_SETTLES_AFTER = 500;
/** All games show for a moment before the tab that the lobby was opened for. */
const TAGGED_TAB_AFTER = 2000;

export interface LobbyTab {
  title: string;
  key: Id;
}

/** A provider's games, those in one tab of it, with this in their name. */
interface Question {
  provider: ProviderQuery;
  tag: Id;
  name: string;
}

export interface LobbyState {
  /** "All games" and the provider's tags; none until they have come. */
  tabs: LobbyTab[];
  selectedTab: Id;
  allGames: GameEntry[];
  /** Grows with each list that answers another question: it begins at its top. */
  list: number;
  lastPage: boolean;
  /** How it stands with the first page. */
  phase: 'loading' | 'shown' | 'failed';
  /** The page after the last one shown did not come. */
  nextFailed: boolean;
}

export const emptyLobby: LobbyState = {
  tabs: [],
  selectedTab: '',
  allGames: [],
  list: 0,
  lastPage: false,
  phase: 'loading',
  nextFailed: false,
};

/** Asks for what one lobby shows, and tells `show` of every change. The latest question wins. */
export class ElectronicGameService {
  private state = emptyLobby;
  private provider: ProviderQuery = { 'search.apiId': '', 'search.apiTypeId': '' };
  /** Stays in force while paging and refreshing, until another tab or provider is chosen. */
  private name = '';
  private hasTags = false;
  private isBusy = false;
  private isVeiled = false;
  private settling: ReturnType<typeof setTimeout> | undefined;
  private tagged: ReturnType<typeof setTimeout> | undefined;
  private readonly question = latestWins();
  private isLatest = this.question();
  private readonly pages = pagedList({
    pageSize: PAGE_SIZE,
    ask: (page, { provider, tag, name }: Question) =>
      HttpApiMap.origin.getCasinoGame({
        ...provider,
        ...paging(page, PAGE_SIZE),
        'search.name': name,
        tagId: tag === 0 ? '' : tag,
      }),
    read: (data) => ({ rows: data?.casinoGames, total: data?.page?.totalCount }),
  });

  constructor(private readonly show: (state: LobbyState) => void) {}

  /** Opens the lobby on a provider, and moves on to the tab `tagId` if there is one. */
  initPage({ apiId, apiTypeId, parentApiType }: GameSet, tagId?: Id): Promise<void> {
    this.provider = { 'search.apiId': apiId, 'search.apiTypeId': apiTypeId };
    if (Number(parentApiType) === Category.freeTry) this.provider.isTrial = true;
    return this.getTypesAndData(tagId);
  }

  unmountPage(): void {
    this.begin();
    clearTimeout(this.tagged);
    this.unveil();
  }

  changeTab(key: Id): void {
    if (!this.hasTags) {
      void this.getTypesAndData();
      return;
    }
    this.begin();
    clearTimeout(this.tagged);
    this.name = '';
    this.change({ selectedTab: key, allGames: [], phase: 'loading' });
    this.settling = setTimeout(() => void this.getGameList(true), TAB_SETTLES_AFTER);
  }

  search(name: string): Promise<void> {
    clearTimeout(this.tagged);
    this.name = name;
    return this.getGameList(true);
  }

  /** Sports have no list of games to load again. */
  async refresh(): Promise<void> {
    if (Number(this.provider['search.apiTypeId']) !== SPORTS) await this.getGameList(false);
  }

  /** Asks again for what did not come. */
  retry(): Promise<void> {
    if (this.state.phase !== 'failed') return this.nextPage();
    this.change({ phase: 'loading' });
    return this.hasTags ? this.getGameList(true) : this.getTypesAndData();
  }

  async nextPage(): Promise<void> {
    if (this.isBusy || this.state.lastPage || this.state.phase !== 'shown') return;
    const { isLatest } = this;
    this.isBusy = true;
    if (this.state.nextFailed) this.change({ nextFailed: false });
    const answer = await this.pages.next();
    if (!isLatest()) return;
    this.isBusy = false;
    if (answer?.code === '0') this.change({ allGames: answer.rows, lastPage: answer.isEnd });
    else this.change({ nextFailed: true });
  }

  private async getTypesAndData(tagId?: Id): Promise<void> {
    const isLatest = this.begin();
    clearTimeout(this.tagged);
    this.name = '';
    this.hasTags = false;
    this.veil();
    // The last provider's tabs stay until this one's have come.
    this.change({ ...emptyLobby, tabs: this.state.tabs, list: this.state.list });
    const answer = await HttpApiMap.origin.getGameTag(this.provider);
    if (!isLatest()) return;
    if (answer?.code !== '0') {
      this.unveil();
      this.change({ phase: 'failed' });
      return;
    }
    this.hasTags = true;
    const tags = (answer.data ?? []).map(({ key, value }) => ({ title: value, key }));
    this.change({ tabs: [{ title: t('view.container.electronicGames.allGames'), key: '' }, ...tags] });
    const wanted = tags.find(({ key }) => String(key) === String(tagId));
    if (wanted) this.tagged = setTimeout(() => this.changeTab(wanted.key), TAGGED_TAB_AFTER);
    await this.getGameList(true);
  }

  /** The first page of what is asked for now, which may be what shows already. */
  private async getGameList(isNew: boolean): Promise<void> {
    const isLatest = this.begin();
    if (isNew) this.veil();
    this.isBusy = true;
    const answer = await this.pages.first({
      provider: this.provider,
      tag: this.state.selectedTab,
      name: this.name,
    });
    if (!isLatest()) return;
    this.isBusy = false;
    const isShown = answer?.code === '0';
    // Of a request without an answer the request core has told already.
    this.unveil(isShown ? undefined : answer?.message);
    if (isShown) {
      const list = this.state.list + (isNew ? 1 : 0);
      this.change({ allGames: answer.rows, list, lastPage: answer.isEnd, phase: 'shown', nextFailed: false });
    } else if (this.state.phase === 'loading') {
      this.change({ phase: 'failed' });
    }
  }

  /** Whatever is still on its way no longer counts. */
  private begin(): () => boolean {
    clearTimeout(this.settling);
    this.isBusy = false;
    this.isLatest = this.question();
    return this.isLatest;
  }

  private veil(): void {
    this.isVeiled = true;
    AppToast.loading();
  }

  private unveil(message?: string): void {
    const tell = () => message && AppToast.error(message);
    if (this.isVeiled) AppToast.close(tell);
    else tell();
    this.isVeiled = false;
  }

  private change(fields: Partial<LobbyState>): void {
    this.state = { ...this.state, ...fields };
    this.show(this.state);
  }
}
