/*
 * Opens the whole lobby over a fake catalogue of site answers and checks what a member or a
 * visitor sees. Most of the cases turn on timing: an answer from `heldAnswer` stays open until
 * `give` is called, so a test can look at the page before and after it. Where a request is made
 * more than once, its answers wait in an array and `shift` hands them out in order, which makes
 * the number of requests part of the test. What the cache holds before `lobby.open` plays the part
 * of an earlier visit.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiTypeEntry } from '@/api/gameTypes';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { FALLBACK, loadLanguage, setLanguage } from '@/core/i18n/i18n';
import { navigationRef } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { update_user } from '@/store/actions/userActions';
import { HomePage } from './HomePage';
import { MATCH_HEIGHT } from './matchCardLook';

jest.mock('@/features/popups/HomePopups', () => ({ HomePopups: () => null }));
// A plain string makes a host element of that name, which `refresher` finds by its type to read
// `refreshing` and call `onRefresh` without a gesture.
jest.mock('@/platform/refreshControl', () => ({ RefreshControl: 'RefreshControl' }));
jest.mock('./checkForUpdate', () => ({ checkForUpdate: async () => undefined }));

const lobby = testLobby();
const game = (name: string) => ({ apiId: 1, apiTypeId: 1, name });
/**
 * The provider is there whatever the games are, so a category made with an empty list of names
 * still has something in `siteApis`.
 */
const category = (apiType: number, apiTypeName: string, games: string[]): ApiTypeEntry => ({
  apiType,
  apiTypeName,
  siteApis: [game('provider')],
  gameList: games.map(game),
});
const ok = (data: unknown) => ({ code: '0', data });
const hot = category(-2, '热门', ['Dragon']);
const casino = category(2, '电子', ['Fruits']);
const free = category(-3, '试玩', ['Trial']);

/**
 * `queryByText` gives null where `getByText` would throw, so absence can be checked as well as
 * presence.
 */
const seen = (text: string) => screen.queryByText(text) !== null;
const refresher = () => screen.container.queryAll(({ type }) => type === 'RefreshControl')[0]?.props;

// The page draws its header and games once it has site data. An empty object kept from last time
// is enough for that, so a test needn't answer `getMainIndex` to see the games.
beforeEach(() => CacheTool.set('mainIndex', {}));

it('shows the games of last time until the site has answered', async () => {
  await CacheTool.set('gameList', [hot]);
  const { answer, give } = heldAnswer();
  fakeCatalogue({ origin: { getGameList: () => answer } });
  await lobby.open(<HomePage />, false);
  expect([seen('Dragon'), seen('电子')]).toEqual([true, false]);
  // The answer puts the electronic games first. No tab was chosen, so the page shows position 0:
  // Fruits comes into view and Dragon goes, though its category is still there and both are kept
  // in the cache.
  give(ok([casino, hot]));
  await lobby.wait();
  expect([seen('Fruits'), seen('Dragon')]).toEqual([true, false]);
  expect(screen.getByRole('tab', { name: '电子' })).toBeSelected();
  expect(await CacheTool.getData('gameList')).toHaveLength(2);
});

it('keeps what a member may see from being replaced by what a visitor asked for earlier', async () => {
  const visitor = heldAnswer();
  // The first request, made as a visitor, takes the held answer; the one made after the sign-in
  // takes the second. Both carry the trial category, which a member isn't shown.
  const answers = [visitor.answer, Promise.resolve(ok([hot, free]))];
  fakeCatalogue({ origin: { getGameList: () => answers.shift() } });
  await lobby.open(<HomePage />, false);
  await act(async () => void lobby.store.dispatch(update_user({ isLogin: true })));
  await lobby.wait();
  expect([seen('热门'), seen('试玩')]).toEqual([true, false]);
  // The older answer comes last. Were it taken, the trial tab would appear for the member.
  visitor.give(ok([hot, free]));
  await lobby.wait();
  expect(seen('试玩')).toBe(false);
});

it('offers another try when no games came', async () => {
  // The first request gets nothing, which brings up the retry text; the press makes the second
  // request, and that one has the games.
  const answers = [undefined, ok([hot])];
  fakeCatalogue({ origin: { getGameList: () => answers.shift() } });
  await lobby.open(<HomePage />, false);
  await fireEvent.press(screen.getByText('请点击重试'));
  await lobby.wait();
  expect(seen('Dragon')).toBe(true);
});

it('has more games for members under the electronic ones, and closes them when none come', async () => {
  // The two presses on the button get these in turn: nothing, which closes it again with an error,
  // and then a group named Picks, which leaves it open.
  const answers = [undefined, ok([{ tagName: 'Picks', tagData: [] }])];
  fakeCatalogue({
    origin: { getGameList: ok([hot, casino]), getTagCategoryGames: () => answers.shift() },
  });
  await lobby.open(<HomePage />, false);
  await fireEvent.press(screen.getByText('电子'));
  expect(screen.queryByRole('button', { name: '查看更多' })).toBeNull();
  // The chosen tab is held by its category code, so it outlasts the reload that the sign-in sets
  // off, and the button appears without another press on the tab.
  await act(async () => void lobby.store.dispatch(update_user({ isLogin: true })));
  await lobby.wait();
  // Looked up anew at each use, so that the expanded state read is that of the latest render.
  const more = () => screen.getByRole('button', { name: '查看更多' });
  await fireEvent.press(more());
  await lobby.wait();
  expect(more()).toBeCollapsed();
  expect(seen('操作失败')).toBe(true);
  await fireEvent.press(more());
  await lobby.wait();
  expect(more()).toBeExpanded();
  expect(seen('Picks')).toBe(true);
});

const activity = {
  getActivityMsg: ok({ data: { siteApiRelationSwitch: {}, appStartSoundSwitch: {} } }),
};
const home = { getMainIndex: ok({ languages: [] }), getCarouse: ok({}), getAnnouncement: ok({}) };

// Each row gives the switches, the home answer, the games answer and whether the refresh counts as
// a success. Success needs all three; a lack of one is enough for the error.
it.each([
  ['everything has come', activity, home.getMainIndex, ok([hot]), true],
  ['nothing comes', {}, undefined, undefined, false],
  ['the home data fail to come', activity, undefined, ok([hot]), false],
  ['the games fail to come', activity, home.getMainIndex, undefined, false],
])('ends a refresh once %s, and says how it went', async (_when, switches, site, games, isRefreshed) => {
  const held = heldAnswer();
  const failure = jest.spyOn(AppToast, 'error');
  // The page tells a failure of its own only while it is focused, so without this the three
  // failing rows would find no toast.
  jest.spyOn(navigationRef, 'isFocused').mockReturnValue(true);
  fakeCatalogue({ origin: { getGameList: ok([hot]) } });
  await lobby.open(<HomePage />, false);
  // Opening the lobby may report failures too; the count below is to be that of the refresh alone.
  failure.mockClear();
  // The answers are changed after the opening, so the refresh alone meets the failing ones.
  fakeCatalogue({
    activity: switches,
    origin: { ...home, getMainIndex: () => held.answer, getGameList: games },
  });
  await act(async () => refresher()?.onRefresh());
  await lobby.wait();
  // Without an answer for the switches the refresh is over before the held home answer is given,
  // so the second row expects no spinner at this point; the other rows still wait.
  const isWaiting = 'getActivityMsg' in switches;
  expect([refresher()?.refreshing, seen('刷新成功')]).toEqual([isWaiting, false]);
  held.give(site);
  await lobby.wait();
  expect([refresher()?.refreshing, seen('刷新成功')]).toEqual([false, isRefreshed]);
  // Exactly one toast, not one for each request that failed: the page stays silent when a failure
  // has already been told.
  expect(failure).toHaveBeenCalledTimes(isRefreshed ? 0 : 1);
});

it('stands without the lists that a site leaves empty, and has announcements as soon as there are some', async () => {
  // Null where a list belongs, here from the cache and further down from the site: the page must
  // get through both without a list to walk over.
  await CacheTool.set('announcement', { announcement: null });
  const game = { ...hot.gameList?.[0], activityCover: null };
  const games = [
    { ...hot, gameList: [game] },
    { ...casino, siteApis: null, gameList: null },
  ];
  // The entry with null content adds nothing to the line, and the line break in the other becomes
  // a space. The bar was empty until now, so it takes this text as its first.
  const getAnnouncement = ok({ announcement: [{ content: null }, { content: '今晚\n维护' }] });
  fakeCatalogue({
    activity: { ...activity, getActivityTypes: ok({ activityTypeApps: null, activityMessages: null }) },
    origin: { ...home, getAnnouncement, getGameList: ok(games) },
  });
  await lobby.open(<HomePage />, false);
  expect([seen('Dragon'), seen('电子')]).toEqual([true, true]);
  await act(async () => refresher()?.onRefresh());
  await lobby.wait();
  expect(screen.getByRole('button', { name: '今晚 维护' })).toBeOnTheScreen();
});

it('has the news for a member who has signed in over it once the sign-in dialog has gone', async () => {
  const getAnnouncement = ({ type }: { type?: string }) =>
    ok({ announcement: type === '4' ? [{ content: btoa('Welcome') }] : [] });
  fakeCatalogue({ origin: { getAnnouncement } });
  // Opened without the `false` of the other tests, so a member is signed in from the start;
  // `HomeNews` does nothing for a visitor.
  await lobby.open(<HomePage />);
  expect(seen('Welcome')).toBe(false);
  // The event comes before the mark is written, on purpose: `HomeNews` reads the mark 200 ms after
  // the event, so it still finds it. Reading at once would miss the news.
  await act(async () => {
    appEvents.emit('homePageType', { type: 'closeLogin' });
    void CacheTool.set('fromLogin', true, 1);
  });
  await lobby.wait(1500);
  expect(seen('Welcome')).toBe(true);
});

it('speaks the new language also where the site has sent the same again', async () => {
  const match = { customizeUrl: '/match' };
  fakeCatalogue({
    origin: { getGameList: ok([hot]), getSportRecommended: ok([match]), getEsportRecommended: ok([]) },
  });
  await lobby.open(<HomePage />, false);
  expect(seen('马上投注')).toBe(true);
  // The words are loaded before the switch, and no request is answered anew in between, so the
  // change on screen must come from the components themselves.
  await loadLanguage('en-US');
  await act(async () => setLanguage('en-US'));
  expect([seen('马上投注'), seen('Start betting')]).toEqual([false, true]);
  // The language is shared by the whole module and would otherwise stay English for the tests
  // below.
  await act(async () => setLanguage(FALLBACK));
});

it.each([
  ['shows the matches of last time', 0, 'zh-CN', true],
  ['keeps the place of matches that may be over', 2, 'zh-CN', false],
  ['keeps the place of matches in another language', 0, 'en-US', false],
])('%s until the site has answered, so that no game moves', async (_, hours, lang, isShown) => {
  // The clock goes back while the matches are stored and then forward again, so the cache takes
  // them for `hours` old when the lobby opens.
  jest.setSystemTime(Date.now() - hours * 3_600_000);
  await CacheTool.set('matchList', { list: [{ matchType: '足球' }], lang });
  jest.setSystemTime(Date.now() + hours * 3_600_000);
  const sports = heldAnswer();
  fakeCatalogue({
    origin: {
      getGameList: ok([hot]),
      getSportRecommended: () => sports.answer,
      getEsportRecommended: ok([]),
    },
  });
  await lobby.open(<HomePage />, false);
  // Counts what is as high as a match card, with a match in it or empty. Matches two hours old
  // give [false, 1]: no text, but the place is held. Once the site answers with none, the count
  // falls to 0 and the games may move up.
  const cards = () => screen.container.queryAll(({ props }) => props.style?.height === MATCH_HEIGHT).length;
  expect([seen('足球'), cards()]).toEqual([isShown, 1]);
  sports.give(ok([]));
  await lobby.wait();
  expect([seen('足球'), cards()]).toEqual([false, 0]);
  expect(await CacheTool.getData('matchList')).toMatchObject({ list: [] });
});

it('goes on showing the matches of last time where no answer comes', async () => {
  await CacheTool.set('matchList', { list: [{ matchType: '足球' }], lang: 'zh-CN' });
  // No answer is not the same as an empty list: an empty one clears the matches, as in the test
  // above, while this leaves them.
  const getSportRecommended = () => undefined;
  fakeCatalogue({ origin: { getGameList: ok([hot]), getSportRecommended, getEsportRecommended: ok([]) } });
  await lobby.open(<HomePage />, false);
  await lobby.wait();
  expect(seen('足球')).toBe(true);
});

it('has the matches of now after a time away, and keeps those it has where no answer comes', async () => {
  const match = (matchType: string) => ok([{ matchType }]);
  // The opening takes the first answer, the first return the missing one and the second return the
  // last. So the old match outlives the failed request and goes with the next good one.
  const sports = [match('昨天'), undefined, match('今天')];
  fakeCatalogue({
    origin: {
      getGameList: ok([hot]),
      getSportRecommended: () => sports.shift(),
      getEsportRecommended: ok([]),
    },
  });
  await lobby.open(<HomePage />, false);
  const shown = [];
  for (let time = 0; time < 2; time += 1) {
    await act(async () => appEvents.emit('back'));
    await lobby.wait();
    shown.push([seen('昨天'), seen('今天')]);
  }
  expect(shown).toEqual([
    [true, false],
    [false, true],
  ]);
});

it('doesn’t change the promotions that the member is looking at: their tab offers to', async () => {
  // One answer for the opening and one for each of the three returns. The second return brings a
  // second promotion while the member is on that tab, so the list stays at 1 and `showUpdate`
  // turns true. The third finds home in front, and the list grows to 2.
  const offers = [[1], [1], [1, 2], [1, 2]].map((ids) =>
    ok({
      activityTypeApps: [{ activityKey: 'a', activityTypeName: 'A', activityList: [] }],
      activityMessages: ids.map((searchId) => ({ searchId, updateTime: 1 })),
    }),
  );
  fakeCatalogue({ activity: { getActivityTypes: () => offers.shift() } });
  await lobby.open(<HomePage />, false);
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const screenInFront = jest.spyOn(navigationRef, 'getCurrentRoute');
  const found = [];
  for (const name of ['promotion', 'promotion', 'home']) {
    screenInFront.mockReturnValue({ name, key: name } as never);
    await act(async () => appEvents.emit('back'));
    await lobby.wait();
    const { activityList, showUpdate } = lobby.store.getState().promotion;
    found.push([activityList[0]?.activityList.length, showUpdate]);
  }
  expect(found).toEqual([
    [1, false],
    [1, true],
    [2, true],
  ]);
});
