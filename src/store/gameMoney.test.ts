/*
 * Plays out collections and games against faked site answers, on a fake clock that is often
 * stopped just before a wait ends. A test signs a member in, starts a collection or a game, and
 * looks at the calls, the reminder or the `inGame` note. The store and the module's variables are
 * shared by all tests, so each one ends with a sign-out to give the next a stay of its own.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { runtime } from '@/core/runtime';
import { sharedTexts, signOfLife } from '@/platform/tabs';
import { beginSession, logoutCallback } from './actions/sessionActions';
import { update_user } from './actions/userActions';
import { balance } from './balance';
import { createReduxStore } from './createReduxStore';
import { askGameLink, owedCollection, takeLeftover, waitsForOtherTab } from './gameMoney';
import { noteGame } from './gameTabs';
import { beginOrder } from './orderUnderWay';

const store = createReduxStore();
const enter = (username?: string) => {
  store.dispatch(beginSession('T1'));
  store.dispatch(update_user({ isLogin: true, ...(username && { username }) }));
};

beforeEach(async () => {
  jest.useFakeTimers();
  runtime.CurrentStore = store;
  await CacheTool.clearAll(null);
});
afterEach(() => {
  store.dispatch(logoutCallback());
  jest.useRealTimers();
});

it('knows whose money a game takes along, also when their record is still to come', async () => {
  fakeCatalogue({
    userInfo: { getUserInfo: { code: '0', data: { user: { username: 'ming' } } } },
    origin: { getGameUrl: { code: '0', data: {} } },
  });
  enter();
  await askGameLink('/game');
  expect(await CacheTool.getData('inGame')).toEqual(['ming']);
});

it.each([
  ['opens once it has arrived', { code: '0' }, 5000],
  ['opens at once where the site refuses', { code: '9' }, 0],
  ['opens at once where no answer comes again', undefined, 0],
])('asks once more for money whose collection got no answer before a game %s', async (_, second, wait) => {
  const answers = [undefined, second];
  const asked = fakeCatalogue({
    userInfo: { getUserInfo: { code: '0', data: {} }, setRecovery: () => answers.shift() },
    origin: { getGameUrl: { code: '0', data: {} } },
  });
  enter('ming');
  // The unanswered collection has to go first: it leaves the debt that makes `askGameLink` collect
  // again. Its own arrival isn't waited for, so the 5000 ms count from the second answer.
  void balance.recycle();
  void askGameLink('/game');
  // With a wait of 5000 this stops at 4999, where the link must not have been asked for yet; with
  // 0 it only lets pending promises run.
  await jest.advanceTimersByTimeAsync(Math.max(0, wait - 1));
  expect(asked.slice(0, 2)).toEqual(['setRecovery', 'setRecovery']);
  expect(asked.includes('getGameUrl')).toBe(!wait);
  await jest.advanceTimersByTimeAsync(1);
  expect(asked).toContain('getGameUrl');
});

it('asks again for money whose collection got no answer, however soon the member is back', async () => {
  const asked = fakeCatalogue({});
  enter('ming');
  void balance.recycle();
  // A phone's clocks may have stood still all the time that it was put away.
  await jest.advanceTimersByTimeAsync(1000);
  // A collection without an answer is forgotten at once, not after the 5000 ms of its arrival.
  // Otherwise this call would share the first one and no second request would go out.
  void balance.recycle();
  await jest.advanceTimersByTimeAsync(0);
  expect(asked.filter((call) => call === 'setRecovery')).toHaveLength(2);
});

describe('money whose collection got no answer', () => {
  const remind = jest.fn();
  let stop = () => {};
  beforeEach(async () => {
    remind.mockReset();
    stop = appEvents.on('collectAgain', remind);
    fakeCatalogue({ origin: { getGameUrl: { code: '0', data: {} } } });
    enter('ming');
    // The debt remembers this text as `lastGame`; `owedCollection` drops the debt once the text
    // differs.
    noteGame('ming');
    void balance.recycle(7);
    await jest.advanceTimersByTimeAsync(29_999);
    expect(remind).not.toHaveBeenCalled();
  });
  afterEach(() => stop());

  it('is asked for again after half a minute', async () => {
    await jest.advanceTimersByTimeAsync(1);
    expect(remind).toHaveBeenCalledTimes(1);
    expect(await owedCollection()).toMatchObject({ apiId: 7 });
  });

  it('stays where it is once another game has been asked for', async () => {
    // This begins before the game is asked for, so its turn is outdated when it ends and the loop
    // waits for the game too. The game's own retry gets no answer either, and `collectBeforeGame`
    // then drops the debt.
    const turn = owedCollection();
    void askGameLink('/game');
    await jest.advanceTimersByTimeAsync(60_000);
    expect([await turn, await owedCollection()]).toEqual([undefined, undefined]);
  });

  it('is asked for again also when somebody else plays in another tab', async () => {
    noteGame('hong');
    await jest.advanceTimersByTimeAsync(1);
    expect(await owedCollection()).toBeDefined();
  });

  it('waits while an order is being confirmed', async () => {
    const end = beginOrder();
    expect(await owedCollection()).toBeUndefined();
    end();
    await jest.advanceTimersByTimeAsync(30_000);
    // Two timers can ring in this time: the first has 1 ms left, and asking during the order has
    // set another of 30 seconds. So the number of calls is left open.
    expect(remind).toHaveBeenCalled();
    expect(await owedCollection()).toBeDefined();
  });
});

describe('money of a game that ends while another tab seems to play', () => {
  const mark = 'per_playing:another:ming';
  let asked: string[] = [];
  beforeEach(() => {
    asked = fakeCatalogue({
      userInfo: { setRecovery: { code: '0' }, getUserInfo: { code: '0', data: {} } },
      origin: { getGameUrl: { code: '0', data: {} } },
    });
    enter('ming');
    sharedTexts.set(mark, String(Date.now()));
  });
  afterEach(() => {
    jest.restoreAllMocks();
    sharedTexts.remove(mark);
  });

  it.each([
    ['where that tab has died', true],
    ['where it has died since', false],
  ])('comes along to the next game %s', async (_when, isWaiting) => {
    jest.spyOn(signOfLife, 'pages').mockResolvedValue([]);
    if (isWaiting) expect(waitsForOtherTab()).toBe(true);
    void askGameLink('/game');
    // 1000 ms pass to see whether the removed mark is written again, then 5000 ms for the
    // handover: the link is asked for at 6000.
    await jest.advanceTimersByTimeAsync(5999);
    expect(asked).toEqual(['setRecovery']);
    await jest.advanceTimersByTimeAsync(1);
    expect(asked).toContain('getGameUrl');
    expect(waitsForOtherTab()).toBe(false);
  });

  it.each([
    ['gives a sign of it', ['another'], 0],
    ['is an older version', [], 500],
    ['can’t say so', undefined, 0],
  ])('stays there where that tab is alive and %s', async (_how, pages, writesAfter) => {
    jest.spyOn(signOfLife, 'pages').mockResolvedValue(pages);
    // Leaves a debt, without which `owedCollection` would give nothing whatever the other tab did.
    waitsForOtherTab();
    // Where the first call removes the mark, the second finds none to judge and has to wait for
    // the same `areMarksRight`. The page writes its mark again at 500 ms, before that ends at
    // 1000.
    const [first, second] = [owedCollection(), owedCollection()];
    if (writesAfter) setTimeout(() => sharedTexts.set(mark, String(Date.now())), writesAfter);
    await jest.advanceTimersByTimeAsync(1000);
    expect([await first, await second, sharedTexts.get(mark)]).toEqual([
      undefined,
      undefined,
      expect.anything(),
    ]);
  });

  it('comes back by itself again once the member has had all money collected', async () => {
    void balance.recycle();
    await jest.advanceTimersByTimeAsync(0);
    expect(waitsForOtherTab()).toBe(false);
  });
});

it.each([
  ['one name', 'Ming'],
  ['a number', 77],
  ['a list with gaps', [null, '', 'ming', 77]],
])('reads a note that is %s', async (_, note) => {
  await CacheTool.set('inGame', note as string[]);
  enter(typeof note === 'number' ? '77' : 'ming');
  expect(await takeLeftover()).toBe(true);
  fakeCatalogue({ origin: { getGameUrl: { code: '0', data: {} } } });
  expect(await askGameLink('/game')).toBeDefined();
});

it('guesses once that money was left behind where the device takes no notes', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  enter('ming');
  // `hasGuessed` belongs to the module and outlives a sign-out, so the guess is spent here. The
  // rows above don't spend it, since their notes name the member.
  expect(await takeLeftover()).toBe(true);
  enter('ming');
  expect(await takeLeftover()).toBe(false);
});

it('forgets nobody whose money is still in a game when others use the phone', async () => {
  const { answer, give } = heldAnswer();
  fakeCatalogue({ userInfo: { setRecovery: () => answer }, origin: { getGameUrl: { code: '0', data: {} } } });
  enter('ming');
  await askGameLink('/game');
  void balance.recycle();
  await jest.advanceTimersByTimeAsync(0);
  store.dispatch(logoutCallback());
  enter('hong');
  // The second member's stay has a queue of its own; in a shared one this would wait for the held
  // answer and never end.
  await askGameLink('/game');
  // The late answer finds somebody else signed in. As the stay that asked is over, it must not
  // strike the newcomer from the note.
  give({ code: '0' });
  await jest.advanceTimersByTimeAsync(5000);
  expect(await CacheTool.getData('inGame')).toEqual(['ming', 'hong']);
});
