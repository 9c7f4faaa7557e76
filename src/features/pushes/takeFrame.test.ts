/*
 * Feeds frames straight to `takeFrame`, without a connection, and looks at the store, the app's
 * events and the toasts that follow. `push` builds a frame from rows and `take` hands it over,
 * with a context whose `send` goes nowhere. Each test starts with a new store in which 'ming' is
 * signed in. Awaiting `push` covers what the frame itself waits for; whatever is put off by a
 * timer comes only when the test advances the clock.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { type AppEvents, appEvents } from '@/core/events';
import { FALLBACK, loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { overlayHost } from '@/core/overlay/overlayHost';
import { CorvoWebSocketContext } from '@/core/push';
import { runtime } from '@/core/runtime';
import { session } from '@/core/session';
import { getUserAssert } from '@/store/actions/fundActions';
import { update_user } from '@/store/actions/userActions';
import { type AppStore, createReduxStore } from '@/store/createReduxStore';
import { takeFrame } from './takeFrame';

const notices = jest.spyOn(AppToast, 'sysAnnInfo').mockImplementation();
const tips = jest.spyOn(AppToast, 'showMoneyTips').mockImplementation();
const tipTexts = () => tips.mock.calls.map(([text]) => text);

type Row = [kind: string, body?: unknown, messageId?: string];

/**
 * The second argument stands for the check that the session is still the same member's; here it
 * agrees every time.
 */
const take = (frame: string) => takeFrame(new CorvoWebSocketContext({ send: () => true }, frame), () => true);
/**
 * A body given as a string goes in as it is, so that a test can send broken JSON; anything else is
 * encoded first.
 */
const push = (...rows: Row[]) =>
  take(
    JSON.stringify(
      rows.map(([subscribeType, body, messageId]) => ({
        subscribeType,
        msgBody: typeof body === 'string' ? body : JSON.stringify(body),
        messageId,
      })),
    ),
  );

let store: AppStore;
const user = () => store.getState().user;

beforeAll(async () => {
  await startTranslations(FALLBACK);
  await loadLanguage(FALLBACK);
});
beforeEach(async () => {
  // These three stay real so that awaited code still gets on while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.clearAllMocks();
  // Reminders already handled and the mark of a wheel's draw are kept in the cache and would carry
  // over into the next test.
  await CacheTool.clearAll(null);
  store = createReduxStore();
  // The effects find their store through `currentStore()`, not through an argument.
  runtime.CurrentStore = store;
  overlayHost.clear();
  store.dispatch(update_user({ isLogin: true, username: 'ming' }));
});
afterEach(() => jest.useRealTimers());

it('counts every unread message, and asks for the counts anew', async () => {
  const heard: string[] = [];
  const stops = (['unReadCount', 'newMessages'] satisfies (keyof AppEvents)[]).map((name) =>
    appEvents.on(name, () => void heard.push(name)),
  );
  // Each of the three kinds emits both events, which makes six, but only SYS_ANN shows a notice.
  await push(['SYS_ANN'], ['PLAYER_ADVISORY_REPLY'], ['MCENTER_READ_COUNT']);
  for (const stop of stops) stop();
  expect(user().unreadCount).toBe(3);
  expect(store.getState().promotion.globalIsPoint).toBe(true);
  expect(heard).toHaveLength(6);
  expect(notices.mock.calls).toEqual([['您有一则来自系统的短信']]);
});

it('passes live rooms and new promotions on', async () => {
  const heard: unknown[] = [];
  const stops = [
    appEvents.on('getWsObj', (room) => void heard.push(room)),
    appEvents.on('activityApplyAfterDeposit', () => void heard.push('apply')),
  ];
  await push(['live_room_status_changed', { roomId: 7 }], ['activity_apply_after_deposit']);
  for (const stop of stops) stop();
  expect(heard).toEqual([{ roomId: 7 }, 'apply']);
  expect(store.getState().liveStream.isUpdateLiveList).toEqual({ roomId: 7 });
});

it.each([
  ['promotion', { showUpdate: true, isActivity: false }],
  ['home', { showUpdate: false, isActivity: true }],
])('tells of changed promotions by the tab pressed last: %s', async (tab, marks) => {
  // The effect reads the last tab from the cache, so it has to be there before the push.
  void CacheTool.set('routName', tab);
  await push(['activity_update']);
  expect(store.getState().promotion).toMatchObject({ globalIsNew: true, ...marks });
});

it('passes over what it cannot read, and over nothing else', async () => {
  // An entry outside an array is passed over as well: this SYS_ANN must not raise the unread
  // count. The last frame is an array, but nothing in it is a usable entry.
  for (const frame of ['', '{"half', 'null', '{"subscribeType":"SYS_ANN"}', '[null,7,[],{}]'])
    await take(frame);
  // Good entries stand last to show that bad ones before them don't stop the frame. 'toString'
  // would be found on a plain object; the Map of effects doesn't know it.
  await push(
    ['user_balance_change', 'no JSON'],
    ['user_balance_change', {}],
    ['user_balance_add', { balanceAdd: 'much' }, 'm1'],
    ['toString'],
    ['user_balance_change', { balanceAfter: '1288.5' }],
    ['live_user_balance_change', { balanceAfter: 30 }],
  );
  expect(user()).toMatchObject({ totalAssets: '1288.5', walletBalance: '1288.5', liveBalance: 30 });
  expect(user().unreadCount).toBeUndefined();
  expect(tips).not.toHaveBeenCalled();
});

it('keeps a balance that the site has told since it was asked', async () => {
  const { answer, give } = heldAnswer();
  fakeCatalogue({ userInfo: { getUserAssert: () => answer } });
  // The request is under way before the push brings 500. Its answer, with an older balance of 100,
  // must not overwrite that, though the list of games in the same answer is still taken.
  const loading = store.dispatch(getUserAssert());
  await push(['user_balance_change', { balanceAfter: 500 }]);
  const apis = [{ apiId: 7, balance: 30 }];
  give({ code: '0', data: { assets: 130, balance: 100, apis } });
  await loading;
  expect(user().walletBalance).toBe(500);
  expect(store.getState().electron.gameApis).toEqual(apis);
});

// The second 'a1' repeats the sum just told and is dropped. 'a3' comes during the game and stays
// untold even when it is sent again afterwards. The last 'a1' is told anew because other ids have
// come in between.
it('shows each sum once, and none while a game is open', async () => {
  const add = (balanceAdd: number, messageId: string, walletType?: string) =>
    push(['user_balance_add', { balanceAdd, walletType }, messageId]);
  await add(1000, 'a1');
  await add(1000, 'a1');
  await add(5, 'a2', 'liveWallet');
  appEvents.emit('enter_game');
  await add(7, 'a3');
  await push(['SYS_ANN']);
  appEvents.emit('exit_game', {});
  await add(7, 'a3');
  await add(1000, 'a1');
  expect(tipTexts()).toEqual(['+1,000.00', '+5.00(钻石)', '+1,000.00']);
  expect(notices).not.toHaveBeenCalled();
  // The notice was held back during the game, yet its message counts.
  expect(user().unreadCount).toBe(1);
});

it('lets a lucky wheel stop before it tells of the prize, and only of that', async () => {
  // The mark holds back one sum only: 'w1' waits 6500 ms, while 'w2' in the same frame is told at
  // once.
  void CacheTool.set('rouletteLottery', true);
  await push(['user_balance_add', { balanceAdd: 8 }, 'w1'], ['user_balance_add', { balanceAdd: 9 }, 'w2']);
  jest.advanceTimersByTime(6499);
  expect(tipTexts()).toEqual(['+9.00']);
  jest.advanceTimersByTime(1);
  expect(tipTexts()).toEqual(['+9.00', '+8.00']);
});

describe('the reminder of red packets', () => {
  // The hours reach 1e6 ms, nearly 17 minutes, to either side of this moment, so the few seconds
  // that a test advances stay well within them.
  const now = Date.now();
  const hours = { activityId: 'r1', startTime: now - 1e6, endTime: now + 1e6 };
  // Only watches: the real `open` still runs, so the entries of the host can be checked too.
  const packets = jest.spyOn(overlayHost, 'open');

  // Sends the reminders one after the other and gives the number of times a panel was opened.
  async function opened(reminders: object[], drawTimes = 1) {
    fakeCatalogue({ activity: { getCountDrawTimes: { code: '0', data: { drawTimes } } } });
    for (const reminder of reminders) {
      await push(['RED_PACKET_REMINDER', reminder], ['PLAYER_ADVISORY_REPLY']);
      // Longer than the longest random delay, 3 × 999 = 2997 ms, so the offer has had its turn
      // before the next reminder.
      await jest.advanceTimersByTimeAsync(4000);
    }
    // Whatever became of the reminder, the rest of its frame counts.
    expect(user().unreadCount).toBe(reminders.length);
    // A new offer ends the one before it, so two openings still leave a single panel.
    expect(overlayHost.entries()).toHaveLength(Math.min(packets.mock.calls.length, 1));
    return packets.mock.calls.length;
  }

  // Each row holds the name, the reminders, the draws left and how many openings are expected.
  it.each([
    ['opens them in their hours', [hours], 1, 1],
    ['opens them once for the same hours', [hours, hours], 1, 1],
    ['opens them again when the hours are others', [hours, { ...hours, endTime: now + 2e6 }], 1, 2],
    ['comes too early', [{ ...hours, startTime: now + 1e5 }], 1, 0],
    ['comes too late', [{ ...hours, endTime: now - 1 }], 1, 0],
    ['finds no draws left', [hours], 0, 0],
  ])('%s', async (_what, reminders, drawTimes, count) => {
    expect(await opened(reminders, drawTimes)).toBe(count);
  });

  it('leaves whoever signs in next alone', async () => {
    const asked = fakeCatalogue({});
    const reminded = push(['RED_PACKET_REMINDER', hours]);
    // Another session begins while the reminder is still being handled. The mark taken for 'ming'
    // no longer holds when the delay is over, so the draws are never asked for.
    session.begin('another', () => {});
    await reminded;
    await jest.advanceTimersByTimeAsync(4000);
    session.end();
    expect(asked).toEqual([]);
  });

  it('says nothing to a visitor', async () => {
    store.dispatch(update_user({ isLogin: false }));
    expect(await opened([hours])).toBe(0);
  });
});
