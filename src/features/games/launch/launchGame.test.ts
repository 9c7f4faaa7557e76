/*
 * Drives `launchGame` from the press to the opened game, with a fake server and mocked dialogs.
 * Whatever the member would notice and whatever the server is asked goes into one `log`, so a test
 * can check the order as well as the events. `tap` starts a launch, moves the fake clock on and
 * returns that same log. Store, answer and dialogs are set up afresh before each test, and a test
 * changes only what its case needs.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { Linking } from 'react-native';
import type { GameUrlAnswer } from '@/api/gameTypes';
import { alert } from '@/common/components/modal/alert';
import { GameAmountModal } from '@/common/components/modal/GameAmountModal';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import type { ApiEnvelope } from '@/core/http/types';
import { LMSiteInfo, setCurrent } from '@/core/line/currentLine';
import { navigation } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { session } from '@/core/session';
import { offerThirdApp } from '@/features/games/jumpThirdApp/offerThirdApp';
import { changeConfig } from '@/store/actions/homeActions';
import { update_user } from '@/store/actions/userActions';
import { balance } from '@/store/balance';
import { type AppStore, createReduxStore } from '@/store/createReduxStore';
import { gameRoutes } from '../gameRoutes';
import type { LaunchEntry } from './LaunchEntry';
import { launchGame } from './launchGame';
import type { Launcher } from './launchProfiles';

jest.mock('@/common/components/modal/alert', () => ({ alert: jest.fn() }));
jest.mock('@/common/components/modal/GameAmountModal', () => ({ GameAmountModal: jest.fn() }));
jest.mock('@/features/games/jumpThirdApp/offerThirdApp', () => ({ offerThirdApp: jest.fn() }));

/** All that a member would notice, and what the server is asked, in order. */
const log: string[] = [];
/**
 * Returns undefined, so a fake server call that only notes its question also counts as a silent
 * server.
 */
const note = (text: string) => void log.push(text);

let store: AppStore;
let answer: ApiEnvelope<GameUrlAnswer> | undefined;

// The defaults let routes without params be noted too: `login` gives 'open login' once trimmed. A
// page's HTML goes before its link, so the log shows which of the two was used.
jest.spyOn(navigation, 'push').mockImplementation((name, params) => {
  const { gameLink, gameHtml } = { gameLink: '', gameHtml: '', ...params };
  note(`open ${name} ${gameHtml || gameLink}`.trim());
});
// The address 'nowhere:' stands for one that no browser opens. It fails before anything is noted.
jest.spyOn(Linking, 'openURL').mockImplementation(async (address) => {
  if (address === 'nowhere:') throw new Error('no app opens it');
  note(`browser ${address}`);
});
jest.spyOn(AppToast, 'error').mockImplementation((text) => note(`error ${text}`));
jest.spyOn(AppToast, 'success').mockImplementation((text) => note(`success ${text}`));
// The dialog for signing in is asked for by this event, so it shows in the log as the event's
// type, 'openLogin'.
appEvents.on('homePageType', ({ type }) => note(type));

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, as `tap` hands out this very array.
  log.splice(0);
  store = createReduxStore();
  runtime.CurrentStore = store;
  store.dispatch(update_user({ isLogin: true }));
  answer = { code: '0', data: { gameLink: 'https://game/', openInApp: true } };
  fakeCatalogue({
    origin: {
      getGameUrl: async (link: string) => {
        note(`ask ${link}`);
        // Read only when the link is asked for, so a test can still change `answer` before it
        // taps.
        return answer;
      },
    },
  });
  // By default the member agrees to the tip about the currency, and the launch goes on.
  jest.mocked(alert).mockImplementation(({ onRightClick }) => {
    note('ratio tip');
    onRightClick?.();
    return () => undefined;
  });
  jest.mocked(GameAmountModal).mockImplementation(({ gameAmount }) => {
    note('amount?');
    gameAmount('50.5');
  });
  jest.mocked(offerThirdApp).mockImplementation(() => note('app sheet'));
});
afterEach(() => jest.useRealTimers());

/**
 * Outlasts the 50 ms before a tile of the home page opens and the 300 ms in which a second tap is
 * dropped. That mark is kept in the module, not in the store, so a test has to let it run out
 * before another tap can count.
 */
const settle = () => jest.advanceTimersByTimeAsync(2000);
async function tap(game: LaunchEntry, launcher: Launcher = 'home'): Promise<string[]> {
  void launchGame(game, launcher);
  await settle();
  return log;
}

/**
 * Its `apiType` of -2 is none of the values in `Category`, so it counts as a plain paid game until
 * a case overrides it.
 */
const GAME: LaunchEntry = { apiId: 21, apiTypeId: 2, apiType: -2, name: 'Dragon', gameLink: '/g?id=1' };
const PLAYED = ['ask /g?id=1', 'open enterGame https://game/'];
const LOBBY = ['open electronicGame'];

// The fields of a case are spread over `GAME`. An explicit undefined therefore removes the link,
// and the launch ends in an error before the server is asked.
it.each<[string, LaunchEntry, string[]]>([
  ['a game', {}, PLAYED],
  ['the recommended games', { apiId: -1 }, ['open recommendGame']],
  ["a provider with a list, also a sports provider's", { loadGame: 1, apiTypeId: 3 }, LOBBY],
  ['a blockchain provider with a list', { loadGame: 1, apiType: 8 }, PLAYED],
  ['a provider of electronic games', { apiType: 2 }, LOBBY],
  ['a lottery provider', { apiType: 4 }, LOBBY],
  ['a lottery game where providers have tabs', { apiType: 4, level: true }, PLAYED],
  ['a tile that leads nowhere', { gameLink: undefined }, ['error view.container.game.enterGameError']],
])('opens from the home page: %s', async (_what, fields, noticed) => {
  expect(await tap({ ...GAME, ...fields })).toEqual(noticed);
});

/**
 * The links are numbered by place: `behind(40, 40, 66)` gives '/s0', '/s1' and '/s2'. The expected
 * '/s1' is thus the last entry of provider 40, not the last of the list.
 */
const behind = (...ids: number[]) =>
  ids.map((apiId, index) => ({ apiId, apiTypeId: 3, name: '', gameLink: `/s${index}` }));

it.each<[string, string, LaunchEntry, string]>([
  ["the site's provider, the last of them", '270', { gameList: behind(40, 40, 66) }, '/s1'],
  ['its own link on other sites', '1', { gameList: behind(40, 66) }, '/g?id=1'],
  ['the first entry when it has no link', '1', { gameLink: '', gameList: behind(31, 32) }, '/s0'],
  ['for free what stands behind a free tile', '270', { apiType: -3, gameList: behind(40) }, '/s0'],
])('launches from a sports tile %s', async (_what, sid, fields, link) => {
  const { sid: before } = LMSiteInfo();
  setCurrent({ sid }, true);
  // The free tile is pressed by a visitor, the others by a member.
  store.dispatch(update_user({ isLogin: fields.apiType !== -3 }));
  expect(await tap({ ...GAME, apiTypeId: 3, apiType: 3, ...fields })).toContain(`ask ${link}`);
  // The line outlives the test, so the site from before is put back.
  setCurrent({ sid: before }, true);
});

const SIGN_IN_PAGE = ['open login'];
const SIGN_IN_DIALOG = ['openLogin'];

// A visitor gets into free games from the home page and the lobby, but the page of recommended
// games asks for a sign-in even then.
it.each<[Launcher, number, string[]]>([
  ['home', -2, SIGN_IN_DIALOG],
  ['home', -3, PLAYED],
  ['lobby', -2, SIGN_IN_PAGE],
  ['lobby', -3, PLAYED],
  ['recommended', -3, SIGN_IN_DIALOG],
])('lets a visitor play or sign in: %s, category %i', async (launcher, apiType, noticed) => {
  store.dispatch(update_user({ isLogin: false }));
  expect(await tap({ ...GAME, apiType }, launcher)).toEqual(noticed);
});

// The game has a `ratio` and the amount is enabled in each case, so the launcher's profile and the
// free category alone decide which prompts come.
it.each<[Launcher, number, string[]]>([
  ['home', -2, ['ratio tip', 'amount?']],
  ['home', -3, ['amount?']],
  ['lobby', -3, ['ratio tip', 'amount?']],
  ['recommended', -2, ['ratio tip']],
  ['favourites', -2, ['amount?']],
])('shows each prompt once: %s, category %i', async (launcher, apiType, prompts) => {
  store.dispatch(changeConfig({ customBalanceEnable: true }));
  // This link already has a query, so the amount is joined with '&'; the next test covers a link
  // that needs '?'.
  const link = prompts.includes('amount?') ? '/g?id=1&customPlayerBalance=50.5' : '/g?id=1';
  const noticed = [...prompts, `ask ${link}`, 'open enterGame https://game/'];
  expect(await tap({ ...GAME, apiType, ratio: true }, launcher)).toEqual(noticed);
});

it('sends the amount along with a link that asks for nothing else', async () => {
  store.dispatch(changeConfig({ customBalanceEnable: true }));
  expect(await tap({ ...GAME, gameLink: '/g' })).toContain('ask /g?customPlayerBalance=50.5');
});

it('asks again about the currency after the member has left the question', async () => {
  const game = { ...GAME, ratio: true };
  // Holds for the first tap only and notes nothing. An empty log then means that the launch
  // stopped at the tip, while the second tap meets the default mock again.
  jest.mocked(alert).mockImplementationOnce(({ onLeftClick }) => {
    onLeftClick?.();
    return () => undefined;
  });
  expect(await tap(game)).toEqual([]);
  expect(await tap(game)).toEqual(['ratio tip', ...PLAYED]);
});

/**
 * An app is offered only when its iOS id and both download addresses are strings. The case with
 * nothing but `iosAppId` therefore opens the game itself.
 */
const APP = { iosAppId: 'ball', iosDownloadItms: 'https://get/', androidDownload: 'https://get/' };
const HTML: GameUrlAnswer = { loginType: 'HTML', loginHtml: '<form>', openInApp: true };
const LINKED: GameUrlAnswer = { gameLink: 'https://game/', openInApp: true };

// The launcher matters as much as the answer: the lobby takes the sign-in page but offers no app,
// and the same message is a success on the home page and an error among the favourites. Without
// `openInApp` a link goes to the browser.
it.each<[string, Launcher, GameUrlAnswer, string]>([
  ['a page that signs in', 'lobby', HTML, 'open enterGame <form>'],
  [
    'its address where that page is not used',
    'recommended',
    { ...HTML, ...LINKED },
    'open enterGame https://game/',
  ],
  [
    'an address when the page is empty',
    'home',
    { ...HTML, ...LINKED, loginHtml: '' },
    'open enterGame https://game/',
  ],
  ["the provider's app", 'home', { ...LINKED, additionalResult: APP }, 'app sheet'],
  [
    'the game itself in the lobby',
    'lobby',
    { ...LINKED, additionalResult: APP },
    'open enterGame https://game/',
  ],
  [
    'the game itself without a download',
    'home',
    { ...LINKED, additionalResult: { iosAppId: 'ball' } },
    'open enterGame https://game/',
  ],
  ['the browser', 'home', { gameLink: 'https://game/' }, 'browser https://game/'],
  ["the site's message", 'home', { gameMsg: 'closed' }, 'success closed'],
  ["the site's message", 'favourites', { gameMsg: 'closed' }, 'error closed'],
  ['a message of ours', 'home', {}, 'error view.container.game.enterGameError'],
])('takes the member to %s (%s)', async (_what, launcher, data, noticed) => {
  answer = { code: '0', data };
  expect(await tap(GAME, launcher)).toEqual(['ask /g?id=1', noticed]);
});

it.each([
  ['refuses', { code: '1', message: 'no money' }, ['error no money']],
  ['is silent', undefined, ['error view.local.error.500.errorToast']],
])('leaves nothing behind when the server %s', async (_what, refusal, noticed) => {
  const veil = jest.spyOn(AppToast, 'close');
  answer = refusal;
  expect(await tap(GAME)).toEqual(['ask /g?id=1', ...noticed]);
  expect(veil).toHaveBeenCalled();
  // A second launch has to get through, which shows that the refused one no longer holds the step
  // for asking links.
  answer = { code: '0', data: LINKED };
  log.splice(0);
  expect(await tap(GAME)).toEqual(PLAYED);
});

it('asks for one link at a time, and drops it when the member has gone', async () => {
  let give: (late: typeof answer) => void = () => undefined;
  fakeCatalogue({
    origin: {
      getGameUrl: (link: string) => {
        note(`ask ${link}`);
        return new Promise((resolve) => {
          give = resolve;
        });
      },
    },
  });
  await tap(GAME);
  // More than 300 ms have passed since the first tap, so it isn't the guard against quick taps
  // that stops this one, but the link still being asked for.
  await tap({ ...GAME, gameLink: '/other' }, 'lobby');
  session.end();
  // The answer comes after the session has ended, so `sameMember` is false and nothing opens.
  give(answer);
  await settle();
  expect(log).toEqual(['ask /g?id=1']);
});

describe("guards the member's money:", () => {
  it('what is under way to the main wallet arrives before another game takes it along', async () => {
    const back = heldAnswer<ApiEnvelope>();
    fakeCatalogue({
      userInfo: { setRecovery: () => back.answer },
      origin: { getGameUrl: (link: string) => note(`ask ${link}`) },
    });
    void balance.recycle();
    // The launch has begun but waits for the money on its way back, so no link is asked for yet.
    expect(await tap(GAME)).toEqual([]);
    back.give({ code: '0' });
    // The site has said yes, but the provider still has the money.
    await jest.advanceTimersByTimeAsync(4999);
    expect(log).toEqual([]);
    // Takes the clock from 4999 to 6999 ms after the site's yes, past the end of the wait.
    await settle();
    expect(log).toContain('ask /g?id=1');
  });

  it('the device knows whose it is before the site can move it', async () => {
    store.dispatch(update_user({ username: 'ming' }));
    const noted: unknown[] = [];
    // Reads the cache at the moment of the question, so the name must have been stored before it,
    // not merely by the end of the launch.
    const getGameUrl = async () => void noted.push(await CacheTool.getData('inGame'));
    fakeCatalogue({ origin: { getGameUrl } });
    await tap(GAME);
    expect(noted).toEqual([['ming']]);
  });

  // A lost link leaves no answer to open, while 'nowhere:' fails only in the browser. Both must
  // send `exit_game` exactly once.
  it.each<[string, ApiEnvelope<GameUrlAnswer> | undefined, boolean]>([
    ['whose link is lost', undefined, true],
    ['that no browser opens', { code: '0', data: { gameLink: 'nowhere:' } }, true],
    ['that opens', { code: '0', data: LINKED }, false],
  ])('it is collected at once after a game %s', async (_what, linked, isCollected) => {
    answer = linked;
    const collect = jest.fn();
    const stop = appEvents.on('exit_game', collect);
    await tap(GAME);
    stop();
    expect(collect).toHaveBeenCalledTimes(isCollected ? 1 : 0);
  });

  it('none leaves for a game whose page cannot be had', async () => {
    jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
    // The page's code is fetched before the link is asked for. With that failing, the log holds
    // the error and no 'ask', so no money has moved.
    jest.spyOn(gameRoutes, 'enterGame').mockRejectedValueOnce(new Error('gone'));
    expect(await tap(GAME)).toEqual(['error view.local.error.errorToast']);
  });

  // Only a game on a page of the app hides the lobby. After the other two outcomes the balance is
  // loaded again, seen here as a call of `getUserAssert`.
  it.each<[string, GameUrlAnswer, boolean]>([
    ['in the app', LINKED, false],
    ['in a browser', { gameLink: 'https://game/' }, true],
    ['nowhere', {}, true],
  ])('the lobby shows what is left after a game that opened %s', async (_where, data, isLoaded) => {
    const asked = fakeCatalogue({ origin: { getGameUrl: { code: '0', data } } });
    await tap(GAME);
    expect(asked.includes('getUserAssert')).toBe(isLoaded);
  });
});

it('drops the second of two quick taps', async () => {
  void launchGame(GAME, 'lobby');
  // Comes before the clock has moved at all, so the mark set by the first call drops it and only
  // one link is asked for.
  void launchGame(GAME, 'lobby');
  await settle();
  expect(log).toEqual(PLAYED);
});
