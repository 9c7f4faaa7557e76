/*
 * Tests the sign-in popup through the screen, with a fake catalogue of server answers behind it,
 * and the two reckonings, `streakProgress` and `wonToday`, by tables. The popup's cases set the
 * answers, open `SignView` in the test lobby and look at what stands there after presses or
 * events. The flags for a closed home page panel live in the hook's module and outlast a single
 * case, so a case that closes such a panel by hand would affect those after it.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { update_user } from '@/store/actions/userActions';
import { wonToday } from './DailySign';
import { SignView } from './SignView';
import { streakProgress } from './streakProgress';

const lobby = testLobby();

const detail = {
  continueSign: true,
  continueNum: 9,
  totalNum: 0,
  availableTotalGrads: [1],
  continueRewards: [1, 2, 3, 4, 5, 6, 7.7],
  totalRewards: [38, 128, 388],
};
const ok = (more = {}) => ({ code: '0', data: { ...detail, ...more } });
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await lobby.wait();
};
const isOpen = () => screen.queryByText('立即签到') !== null;

it('signs in for the day, tells the reward and then shows the day as signed', async () => {
  fakeCatalogue({
    task: {
      // What a member has none of may come as null.
      getSignDetail: ok({ availableTotalGrads: null, continueNum: '9' }),
      getContinueSign: ok({ continueSign: false, continueNum: '10' }),
    },
  });
  await lobby.open(<SignView fromHomePage />);
  await press('立即签到');
  // The claim's answer says ten days: (10 + 6) % 7 is 2, and the reward at that index is 3.
  expect(screen.getByText('3.00')).toBeOnTheScreen();
  await press('返回');
  // The button is disabled by now, so this press must change nothing.
  await press('今日已签到');
  expect(screen.getByText('今日已签到')).toBeOnTheScreen();
});

it.each([
  ['the server says no', { code: '1', message: '今日已签到，明天再来' }, '今日已签到，明天再来'],
  ['no answer comes', undefined, undefined],
])('can be pressed again when %s', async (_, refusal, message) => {
  // Handed out in turn by `shift`: the first press gets the refusal or nothing, the second a
  // success, which shows that the failure left the button usable.
  const answers = [refusal, ok({ continueSign: false })];
  fakeCatalogue({ task: { getSignDetail: ok(), getContinueSign: () => answers.shift() } });
  await lobby.open(<SignView />);
  await press('立即签到');
  if (message) expect(screen.getByText(message)).toBeOnTheScreen();
  else await press('关闭');
  await lobby.wait(4000);
  await press('立即签到');
  expect(screen.getByText('签到成功，恭喜获得')).toBeOnTheScreen();
});

it.each([
  ['asked for', false, '服务异常'],
  ['that comes by itself', true, null],
])('tells that nothing is known of the days only in a panel %s', async (_, fromHomePage, message) => {
  fakeCatalogue({});
  await lobby.open(<SignView fromHomePage={fromHomePage} />);
  expect(screen.queryByText('服务异常')?.props.children ?? null).toBe(message);
});

it('claims a gift that is due, and no other', async () => {
  const asked = fakeCatalogue({ task: { getSignDetail: ok(), getGrandTotalSign: ok({ totalNum: 1 }) } });
  await lobby.open(<SignView />);
  // Grade 2 isn't in `availableTotalGrads`, so the button is disabled and no call may go out.
  await fireEvent.press(screen.getByRole('button', { name: '30天' }));
  expect(asked).not.toContain('getGrandTotalSign');
  await fireEvent.press(screen.getByRole('button', { name: '10天' }));
  await lobby.wait();
  expect(screen.getByText('38.00')).toBeOnTheScreen();
});

it('comes by itself only to members who can sign in today, and goes once they have done so elsewhere', async () => {
  fakeCatalogue({ task: { getSignDetail: ok({ continueSign: false }) } });
  await lobby.open(<SignView fromHomePage />);
  expect(isOpen()).toBe(false);
  await screen.unmount();
  fakeCatalogue({ task: { getSignDetail: ok() } });
  await lobby.open(<SignView fromHomePage />);
  expect(isOpen()).toBe(true);
  // Nothing was won in this panel, so the news that the member has signed in takes it away.
  await act(async () => lobby.store.dispatch(update_user({ isSign: true })));
  expect(isOpen()).toBe(false);
});

it('leaves out the visitor whom the app is about to sign in', async () => {
  fakeCatalogue({});
  const returning = { username: 'ming', password: 'Secret-77', keepPwd: true };
  // A member found here is about to return, which keeps the visitor's offer back.
  const forReturn = jest.spyOn(credentials, 'forReturn').mockResolvedValue(returning);
  await lobby.open(<SignView fromHomePage />, false);
  expect(isOpen()).toBe(false);
  await screen.unmount();
  forReturn.mockRestore();
  await lobby.open(<SignView fromHomePage />, false);
  expect(isOpen()).toBe(true);
  await act(async () => appEvents.emit('closeSignView'));
  expect(isOpen()).toBe(false);
});

// Days in a row, opened envelopes, then fill and mark of the gift bar. At 30 days two gifts are
// reached: the mark is 3 - 2 = 1 and the fill 1 - 0.375 = 0.625. At 8 days the fill stays at the
// seventh day, but no mark is lit.
it.each([
  [0, 0, 0, -1],
  [3, 3, 0, -1],
  [7, 6, 0.125, 3],
  [8, 6, 0.125, -1],
  [30, 6, 0.625, 1],
  [75, 6, 0.875, 0],
])('draws a streak of %i days', (continueNum, envelopes, giftFill, giftMark) => {
  expect(streakProgress({ continueNum })).toMatchObject({ envelopes, giftFill, giftMark });
});

// Day 14 gives (14 + 6) % 7 = 6, the last reward; day 15 gives 0 and begins anew.
it.each([
  [1, 1],
  [7, 7.7],
  [14, 7.7],
  [15, 1],
])('gives on day %i what the day of the week earns', (continueNum, amount) => {
  expect(wonToday({ ...detail, continueNum })).toEqual({ amount });
});
