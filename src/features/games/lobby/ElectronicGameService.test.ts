/*
 * Tests the lobby's service together with a real PagedListModel, on fake timers and a fake
 * catalogue. Requests for games stay open in `questions` until a test answers them, in any order
 * it likes, which is how late answers are made. Each request is written as a short text, and the
 * games in its answer bear that text as their name. So `asked()` tells what was requested, and
 * `shown()` whose answer is in the list.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import type { GameEntry } from '@/api/gameTypes';
import type { CasinoQuery } from '@/api/origin';
import { PagedListModel } from '@/core/pagedListModel';
import type { GameSet } from '@/store/slices/electron';
import { ElectronicGameService, emptyLobby, type LobbyState } from './ElectronicGameService';
import { type GameQuestion, gamePages } from './gamePages';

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
/**
 * What the request for tags brings; undefined plays a request without an answer.
 */
let tags: { code: string; data: { key: string; value: string }[] } | undefined;
let lobby: LobbyState;
let service: ElectronicGameService;
let games: PagedListModel<GameQuestion, unknown, GameEntry>;

/**
 * Lets waiting promises go on without moving the clock, so the delays of 500 and 2000 ms are not
 * touched.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const asked = () => questions.map((question) => question.asked);
/** Answers the last question with a page of 20 games out of 50, each named after what was asked. */
const answer = (code?: string) => questions.at(-1)?.answer(code);
const shown = () => [...new Set(games.getState().rows.map(({ name }) => name))];

beforeEach(() => {
  jest.useFakeTimers();
  questions = [];
  tags = { code: '0', data: ['hot', 'new'].map((key) => ({ key, value: key })) };
  lobby = emptyLobby();
  games = new PagedListModel(gamePages(), () => undefined);
  service = new ElectronicGameService((state) => {
    lobby = state;
  }, games);
  fakeCatalogue({
    origin: {
      getGameTag: async () => tags,
      getCasinoGame: (query: CasinoQuery) =>
        new Promise((resolve) => {
          const { tagId, 'search.apiId': apiId, 'search.name': name, 'paging.pageNumber': page } = query;
          // Empty parts drop out: provider 21 with tab 'hot' on page 1 gives '21 hot 1', and
          // without a tab '21 1'.
          const text = [apiId, tagId, name, page, query.isTrial && 'trial'].filter(Boolean).join(' ');
          // Pages of 20, 20 and 10 make up the total of 50, so the third page is the last.
          const casinoGames = Array.from({ length: page === 3 ? 10 : 20 }, () => ({ name: text }));
          questions.push({
            asked: text,
            answer: (code = '0') => {
              // An empty code resolves to undefined, as if no answer had come. Without an argument
              // the answer is a success.
              resolve(code ? { code, data: { casinoGames, page: { totalCount: 50 } } } : undefined);
              return settle();
            },
          });
        }),
    },
  });
});
afterEach(() => {
  // Drops a change of tab that is still pending, before the real timers return.
  service.unmountPage();
  jest.useRealTimers();
});

async function open(gameSet = provider(21), tagId?: string) {
  // Not awaited, as the promise waits for games that the test answers only later.
  void service.initPage(gameSet, tagId);
  await settle();
}

it('shows all games of the provider, page by page to the last', async () => {
  await open();
  expect(lobby.tabs.map(({ key }) => key)).toEqual(['', 'hot', 'new']);
  await answer();
  void games.next();
  await answer();
  void games.next();
  await answer();
  expect(asked()).toEqual(['21 1', '21 2', '21 3']);
  expect(games.getState()).toMatchObject({ isEnd: true, rows: { length: 50 } });
});

it('asks for free play as such', async () => {
  await open(provider(21, { parentApiType: -3 }));
  expect(asked()).toEqual(['21 1 trial']);
});

it('shows the games of the tab and provider chosen last, without those on the way', async () => {
  await open();
  await answer();
  void games.next();
  service.changeTab('hot');
  expect(lobby.selectedTab).toBe('hot');
  await answer();
  expect(shown()).toEqual([]);
  service.changeTab('new');
  await jest.advanceTimersByTimeAsync(500);
  // 'hot' was replaced within its 500 ms and never asked for. The second page was asked for before
  // the change, and its late answer has left the list empty.
  expect(asked()).toEqual(['21 1', '21 2', '21 new 1']);

  void service.initPage(provider(22));
  // Another provider has other tags.
  expect(lobby).toMatchObject({ selectedTab: '', tabs: [{ key: '' }] });
  await settle();
  // The third question, '21 new 1', is answered only after '22 1' and must not replace the games
  // of provider 22.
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
  // The question for 'dra', answered after the one for 'dragon'.
  const [, outdated] = questions;
  await answer();
  await outdated?.answer();
  expect(shown()).toEqual(['21 dragon 1']);
  void games.next();
  await answer();
  void service.refresh();
  await answer();
  // Leaves out '21 1' and '21 dra 1'. A refresh starts again at page 1 with the same name.
  expect(asked().slice(2)).toEqual(['21 dragon 1', '21 dragon 2', '21 dragon 1']);
  service.changeTab('hot');
  await jest.advanceTimersByTimeAsync(500);
  expect(asked().at(-1)).toBe('21 hot 1');
});

it('finds games by a name that was given before the tags had come', async () => {
  void service.initPage(provider(21));
  void service.search('dragon');
  await settle();
  // Just one question: while the tags load, a search only stores the name, and the arriving tags
  // then ask with it.
  expect(asked()).toEqual(['21 dragon 1']);
});

it('asks for the tags again before any games', async () => {
  tags = undefined;
  await open();
  expect(lobby.tags).toBe('failed');
  tags = { code: '0', data: [] };
  void service.retry();
  expect(lobby.tags).toBe('loading');
  await settle();
  await answer('');
  // The tags have come by now, though there are none, so this retry repeats only the question for
  // games.
  void service.retry();
  expect(asked()).toEqual(['21 1', '21 1']);
});

it.each([
  ['moves on to the tab that it was opened for', () => {}, 'hot'],
  ['stays with what the member has chosen since', () => service.changeTab('new'), 'new'],
])('%s', async (_name, meanwhile, tab) => {
  await open(provider(21), 'hot');
  await answer();
  // Stops 100 ms short of the move to the tab. The second advance goes well past it, so a choice
  // made in between must have cancelled the move.
  await jest.advanceTimersByTimeAsync(1900);
  expect(lobby.selectedTab).toBe('');
  meanwhile();
  await jest.advanceTimersByTimeAsync(2000);
  expect(lobby.selectedTab).toBe(tab);
});

it('ends the refreshing of sports, which have no list to load', async () => {
  await open(provider(31, { apiTypeId: 3 }));
  await answer();
  // Can be awaited without an answer, because it asks nothing; the one question is that of the
  // opening.
  await service.refresh();
  expect(questions).toHaveLength(1);
});
