/*
 * Tests `RedPacket` in a test lobby with made-up server answers. Calls come in as the
 * `openRedPacket` event or by pressing the icon, and the tests look at the texts on the screen,
 * the requests sent and the sign-ins opened. Much of it concerns `opener`, which the mounted pages
 * share: it has to be taken by one page only and freed at each end.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appEvents } from '@/core/events';
import { logoutCallback } from '@/store/actions/sessionActions';
import { RedPacket } from './RedPacket';

const lobby = testLobby();

type Fields = Record<string, unknown>;

/** A site whose answers to countDrawTimes and getPacket are given in turn. The result lists what was sent to them. */
function site({
  chances = [],
  draws = [],
  activity = {},
}: {
  chances?: unknown[];
  draws?: unknown[];
  activity?: object;
}) {
  const sent: Fields[] = [];
  // Both services write to the same `sent`, so the list shows their order too. Each request uses
  // up one answer; once they have run out, the answer is `undefined`. `getFloat` isn't recorded.
  const answer = (answers: unknown[]) => (fields: Fields) => {
    sent.push(fields);
    return answers.shift();
  };
  fakeCatalogue({
    activity: {
      getFloat: { code: '0', data: { activity: { displayInPages: '1,2', ...activity } } },
      getCountDrawTimes: answer(chances),
      setGetPacket: answer(draws),
    },
  });
  return sent;
}

/**
 * Stands for another part of the app calling for the packet, with the id of an activity if it has
 * one.
 */
const call = async (id?: string) => {
  await act(async () => appEvents.emit('openRedPacket', id));
  await lobby.wait();
};
const counted = (data: object) => ({ code: '0', data });

it.each([
  ['a refusal', { code: '3', message: 'x' }, '请求太频繁,请稍后再操作'],
  ['a remark', counted({ drawTimes: -1, remark: '活动未开始' }), '活动未开始'],
  ['none left', counted({ drawTimes: 0, nextLotteryTime: '20:00' }), '20:00'],
  ['an activity that has ended', counted({ drawTimes: -5 }), '暂无'],
  ['one that has ended for now', counted({ drawTimes: 3, isEnd: 'true' }), '本次红包已抢光'],
])('says how it stands after %s, and can be opened again', async (_, answer, text) => {
  // The second answer can only be reached if the first outcome has freed `opener`; otherwise the
  // second call would return at once.
  site({ chances: [answer, counted({ drawTimes: 2 })] });
  await lobby.open(<RedPacket />);
  await call();
  expect(screen.getByText(text)).toBeOnTheScreen();
  // Not every outcome leaves a second button of this name; where there is none, nothing is
  // pressed.
  const closeIcon = screen.queryAllByRole('button', { name: '关闭' })[1];
  if (closeIcon) await fireEvent.press(closeIcon);
  await lobby.wait(3000);
  await call();
  expect(screen.getByText('你还有 2 次 抽奖机会')).toBeOnTheScreen();
});

it('draws from the packet that was called for, and ends with a draw that does not count', async () => {
  const sent = site({
    chances: [counted({ drawTimes: 2, token: 'a' })],
    draws: [{ code: '0', data: { gameNum: -1, remark: '活动已结束' } }],
  });
  // Without its icon the component still listens for the event, as on a promotion's page.
  await lobby.open(<RedPacket showRedPack={false} />);
  await call('p7');
  await fireEvent.press(screen.getByText(/你还有/));
  await lobby.wait();
  // The fake activity has no id and the page names none, so the id from the call is used for both
  // requests. The draw also carries the token that came with the count.
  expect(sent).toEqual([{ activityMessageId: 'p7' }, { activityMessageId: 'p7', 'lm.token': 'a' }]);
  await fireEvent.press(screen.getByText('确认'));
  expect(screen.queryByText('活动已结束')).toBeNull();
});

it('answers a call once, also when a page that did so has gone', async () => {
  const chances = [counted({ drawTimes: 1 }), counted({ drawTimes: 1 })];
  const sent = site({ chances });
  const pages = await lobby.open(
    <>
      <RedPacket />
      <RedPacket showRedPack={false} />
    </>,
  );
  await call();
  await call();
  // Two pages hear two calls, yet only one request goes out: the first page holds `opener` for as
  // long as its packet is open.
  expect(sent).toHaveLength(1);
  // Unmounting has to free `opener`, or the page opened next would ignore its call.
  await pages.unmount();
  await lobby.open(<RedPacket />);
  await call();
  expect(sent).toHaveLength(2);
});

it('opens one sign-in for one call, however many pages hear it', async () => {
  site({});
  const signIns: string[] = [];
  await lobby.open(
    <>
      <RedPacket onLogin={() => void signIns.push('lobby')} />
      <RedPacket showRedPack={false} onLogin={() => void signIns.push('promotion')} />
    </>,
    false,
  );
  await call();
  // Both pages hear the event in the same turn. The first frees `opener` in a microtask, after the
  // second has already been turned away, and the next call works again.
  expect(signIns).toEqual(['lobby']);
  await call();
  expect(signIns).toEqual(['lobby', 'lobby']);
});

it('opens no packets for a member who has left meanwhile', async () => {
  // The answer is held back so that the member can sign out between request and reply.
  const { answer, give } = heldAnswer();
  site({ chances: [answer] });
  await lobby.open(<RedPacket />);
  await call();
  await act(async () => lobby.store.dispatch(logoutCallback()));
  // A count of 2 would open the packet if the same member were still there.
  await act(async () => give(counted({ drawTimes: 2 })));
  await lobby.wait();
  expect(screen.queryByText(/你还有/)).toBeNull();
});

it('sends visitors to the sign-in and shows its icon where the site wants it', async () => {
  const sent = site({});
  const onLogin = jest.fn();
  await lobby.open(<RedPacket onLogin={onLogin} />, false);
  await fireEvent.press(screen.getByRole('button', { name: '抽奖机会' }));
  // A visitor is sent to the sign-in before any count is asked for, hence one sign-in and no
  // requests.
  expect([onLogin.mock.calls.length, sent.length]).toEqual([1, 0]);
  await screen.unmount();
});

// The icon needs a "1" among the pages. The server's value may be text or a number, so both forms
// of 2 are tried.
it.each([['2'], [2]])('shows no icon where the site names the pages %j', async (displayInPages) => {
  site({ activity: { displayInPages } });
  await lobby.open(<RedPacket />);
  expect(screen.queryByRole('button')).toBeNull();
});
