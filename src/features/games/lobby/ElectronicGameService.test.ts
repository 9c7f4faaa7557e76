import type { CasinoQuery } from '@/api/origin';
import { AppToast } from '@/core/overlay/AppToast';
import { fakeCatalogue } from '@/store/fakeCatalogue';
import type { GameSet } from '@/store/slices/electron';
import { ElectronicGameService, emptyLobby, type LobbyState } from './ElectronicGameService';

const provider = (apiId: number, more?: Partial<GameSet>): GameSet => ({
  apiId,
  apiTypeId: 2,
  name: '',
  cover: '',
  listType: 'simple',
  parentApiType: 2,
  ...more,
});

/** Every question for games, to be answered when the test says so. */
let questions: { asked: string; answer: (code?: string) => Promise<void> }[];
let tags: { code: string; data: { key: string; value: string }[] } | undefined;
let lobby: LobbyState;
let service: ElectronicGameService;

const settle = () => jest.advanceTimersByTimeAsync(0);
const asked = () => questions.map((question) => question.asked);
/** Answers the last question with a page of 20 games out of 50, each named after what was asked. */
const answer = (code?: string) => questions.at(-1)?.answer(code);
const shown = () => [...new Set(lobby.allGames.map(({ name }) => name))];

beforeEach(() => {
  jest.useFakeTimers();
  questions = [];
  tags = { code: '0', data: ['hot', 'new'].map((key) => ({ key, value: key })) };
  lobby = emptyLobby;
  service = new ElectronicGameService((state) => {
    lobby = state;
  });
  fakeCatalogue({
    origin: {
      getGameTag: async () => tags,
      getCasinoGame: (query: CasinoQuery) =>
        new Promise((resolve) => {
          const { tagId, 'search.apiId': apiId, 'search.name': name, 'paging.pageNumber': page } = query;
          const text = [apiId, tagId, name, page, query.isTrial && 'trial'].filter(Boolean).join(' ');
          const casinoGames = Array.from({ length: page === 3 ? 10 : 20 }, () => ({ name: text }));
          questions.push({
            asked: text,
            answer: (code = '0') => {
              resolve(code ? { code, data: { casinoGames, page: { totalCount: 50 } } } : undefined);
              return settle();
            },
          });
        }),
    },
  });
});
afterEach(() => {
  service.unmountPage();
  AppToast.remove();
  jest.useRealTimers();
});

async function open(gameSet = provider(21), tagId?: string) {
  void service.initPage(gameSet, tagId);
  await settle();
}

it('shows all games of the provider, page by page to the last', async () => {
  await open();
  expect(lobby).toMatchObject({ phase: 'loading', selectedTab: '' });
  expect(lobby.tabs.map(({ key }) => key)).toEqual(['', 'hot', 'new']);
  await answer();
  expect(lobby).toMatchObject({ phase: 'shown', lastPage: false });
  // The end of the list is reported more than once.
  void service.nextPage();
  void service.nextPage();
  await answer();
  void service.nextPage();
  await answer();
  expect(asked()).toEqual(['21 1', '21 2', '21 3']);
  expect(lobby).toMatchObject({ lastPage: true, allGames: { length: 50 } });
  void service.nextPage();
  expect(questions).toHaveLength(3);
});

it('asks for free play as such', async () => {
  await open(provider(21, { parentApiType: -3 }));
  expect(asked()).toEqual(['21 1 trial']);
});

it('keeps a late page out of the list of another tab or provider', async () => {
  await open();
  await answer();
  void service.nextPage();
  service.changeTab('hot');
  expect(lobby).toMatchObject({ selectedTab: 'hot', allGames: [] });
  await answer();
  expect(shown()).toEqual([]);
  // On the way to the last tab the others are not asked for.
  service.changeTab('new');
  await jest.advanceTimersByTimeAsync(500);
  expect(asked()).toEqual(['21 1', '21 2', '21 new 1']);

  void service.initPage(provider(22));
  await settle();
  const [, , ofLastProvider] = questions;
  await answer();
  await ofLastProvider?.answer();
  expect(shown()).toEqual(['22 1']);
});

it('keeps the search while it pages and refreshes, and drops it with the tab', async () => {
  await open();
  await answer();
  void service.search('dra');
  void service.search('dragon');
  const [, outdated] = questions;
  await answer();
  await outdated?.answer();
  expect(shown()).toEqual(['21 dragon 1']);
  void service.nextPage();
  await answer();
  void service.refresh();
  await answer();
  expect(asked().slice(2)).toEqual(['21 dragon 1', '21 dragon 2', '21 dragon 1']);
  expect(lobby.allGames).toHaveLength(20);
  service.changeTab('hot');
  await jest.advanceTimersByTimeAsync(500);
  expect(asked().at(-1)).toBe('21 hot 1');
});

it.each([['1'], ['']])('asks for a page again that did not come (code "%s")', async (code) => {
  await open();
  await answer(code);
  expect(lobby.phase).toBe('failed');
  void service.retry();
  await answer();
  void service.nextPage();
  await answer(code);
  expect(lobby).toMatchObject({ nextFailed: true, allGames: { length: 20 } });
  void service.retry();
  await answer();
  expect(asked()).toEqual(['21 1', '21 1', '21 2', '21 2']);
  expect(lobby).toMatchObject({ nextFailed: false, allGames: { length: 40 } });
});

it('asks for the tags again before any games', async () => {
  tags = undefined;
  await open();
  expect(lobby).toMatchObject({ phase: 'failed', tabs: [] });
  tags = { code: '0', data: [] };
  void service.retry();
  await settle();
  expect(lobby.tabs).toHaveLength(1);
  expect(asked()).toEqual(['21 1']);
});

it.each([
  ['moves on to the tab that it was opened for', () => {}, 'hot'],
  ['stays with what the member has chosen since', () => service.changeTab('new'), 'new'],
])('%s', async (_name, meanwhile, tab) => {
  await open(provider(21), 'hot');
  await answer();
  await jest.advanceTimersByTimeAsync(1900);
  expect(lobby.selectedTab).toBe('');
  meanwhile();
  await jest.advanceTimersByTimeAsync(2000);
  expect(lobby.selectedTab).toBe(tab);
});

it('ends the refreshing of sports, which have no list to load', async () => {
  await open(provider(31, { apiTypeId: 3 }));
  await answer();
  await service.refresh();
  expect(questions).toHaveLength(1);
});
