/*
 * Drives the two message tabs through a fake message service and checks what the member sees and
 * what the service is asked. Answers are either fixed, shifted off a list one per call, or held
 * back to look at the time in between. A counter on unReadCount shows when the rest of the app is
 * told of a change. The button texts are matched in Chinese, as the tabs show them.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appEvents } from '@/core/events';
import type { CallOptions } from '@/core/http/types';
import { update_user } from '@/store/actions/userActions';
import { MineMessageTab, SystemMessageTab } from './messageTabs';

// A plain string stands in for the component, so it is drawn as an element of that name without
// native code.
jest.mock('@/platform/refreshControl', () => ({ RefreshControl: 'RefreshControl' }));

const lobby = testLobby();
/**
 * Months count from 0, so this is 10 March, 18:45 UTC. At GMT+05:30 that is 00:15 on the 11th, so
 * a time shown in the wrong zone would differ in its day as well.
 */
const at = Date.UTC(2024, 2, 10, 18, 45);
const notice = (id: number, read = false) => ({
  id,
  searchId: `s${id}`,
  title: `notice ${id}`,
  publishTime: at,
  read,
});
/**
 * The total equals the number of rows given, so no further page is due; page() is an empty list.
 */
const page = (...list: object[]) => ({ code: '0', data: { list, pageTotal: list.length } });
/**
 * Uses queryAllBy, which gives an empty array where getBy would throw, so absence can be tested
 * too.
 */
const sees = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
/**
 * Needs exactly one match, since getByText throws for none and for several.
 */
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await lobby.wait();
};

let changes: number;
let stop: () => void;
// The counter starts at 0 and listens anew for each test, and afterEach unsubscribes, so no test
// counts another's events.
beforeEach(() => {
  changes = 0;
  stop = appEvents.on('unReadCount', () => {
    changes += 1;
  });
  lobby.store.dispatch(update_user({ timezone: 'GMT+05:30' }));
});
afterEach(() => stop());

it('shows a notice and its bets by the member’s clock; once it is closed, list and counts are asked for again', async () => {
  const line = { settleTime: at, gameType: 'Slots', apiId: 'Whale', effectiveTransaction: 12, rakeback: 1 };
  const asked = fakeCatalogue({
    message: {
      getSiteSysNotice: page(notice(1)),
      getSiteSysNoticeDetail: {
        code: '0',
        data: { content: '<b>paid</b>', publishTime: at, detail: [line] },
      },
    },
  });
  await lobby.open(<SystemMessageTab selected={0} />);
  expect(sees('2024.03.11 00:15:00')).toBe(true);
  await press('notice 1');
  expect([sees('<b>paid</b>'), sees('2024-03-11\n00:15:00')]).toEqual([true, true]);
  // The time stands twice: on the card still in the list, and in the open message over it.
  expect(screen.getAllByText('2024.03.11 00:15:00')).toHaveLength(2);

  await fireEvent.press(screen.getByLabelText('关闭'));
  await lobby.wait();
  expect([sees('<b>paid</b>'), changes]).toEqual([false, 1]);
  // Once for opening the tab and once for closing the message.
  expect(asked.filter((name) => name === 'getSiteSysNotice')).toHaveLength(2);
});

it('can be left while a message is on its way, and shows the next one', async () => {
  const late = heldAnswer();
  // One answer for each message opened, in order: held back, given at once, refused.
  const details = [late.answer, { code: '0', data: { content: 'second' } }, { code: '9', message: 'gone' }];
  // The typed parameters let the test read the signal from the second argument of the last call.
  const getSiteSysNoticeDetail = jest.fn((..._: [object, CallOptions]) => details.shift());
  fakeCatalogue({ message: { getSiteSysNotice: page(notice(1), notice(2)), getSiteSysNoticeDetail } });
  const close = async () => {
    await fireEvent.press(screen.getByLabelText('关闭'));
    await lobby.wait();
  };
  await lobby.open(<SystemMessageTab selected={0} />);
  await press('notice 1');
  await close();
  expect(getSiteSysNoticeDetail.mock.lastCall?.[1].opts?.signal?.aborted).toBe(true);
  await press('notice 2');
  // The first answer comes while the second message is open and must not replace it.
  late.give({ code: '0', data: { content: 'first' } });
  await lobby.wait();
  expect([sees('second'), sees('first')]).toEqual([true, false]);
  await close();
  await press('notice 1');
  // A refusal shows its text, and with the close button gone the modal has gone as well.
  expect([sees('gone'), screen.queryByLabelText('关闭')]).toEqual([true, null]);
});

it('shows what the member wrote with the replies, by the same clock', async () => {
  const row = { id: 7, searchId: 'a7', advisoryTitle: 'where is it', advisoryTime: at, read: true };
  // A minute later than the message, so its 00:16:00 can't be mistaken for the message's 00:15:00.
  const reply = { replyContent: 'here', replyTime: at + 60_000 };
  // The second reply is empty on purpose: without a time it must show nothing, not a '--'.
  const data = [{ advisoryTitle: row.advisoryTitle, advisoryContent: 'my money', replyList: [reply, {}] }];
  fakeCatalogue({
    message: {
      getAdvisoryMessage: { code: '0', data: { dataList: [row], total: 1 } },
      getAdvisoryMessageDetail: { code: '0', data },
    },
  });
  await lobby.open(<MineMessageTab selected={1} />);
  await press('where is it');
  expect([sees('here'), sees('2024.03.11 00:16:00'), sees('--')]).toEqual([true, true, false]);
});

it('marks only what is unread, and tells nobody of a change that was refused', async () => {
  // The first try is refused and the second accepted, so the counter must stay at 0 and then reach
  // 1.
  const answers = [{ code: '9', message: 'not now' }, { code: '0' }];
  const setSiteSysNoticeStatus = jest.fn(() => answers.shift());
  fakeCatalogue({
    message: { getSiteSysNotice: page(notice(1), notice(2, true), notice(3)), setSiteSysNoticeStatus },
  });
  await lobby.open(<SystemMessageTab selected={0} />);
  await press('全部已读');
  expect([sees('not now'), changes]).toEqual([true, 0]);
  await lobby.wait(5000);
  await press('全部已读');
  // Notice 2 was read already, so its id is left out.
  expect(setSiteSysNoticeStatus).toHaveBeenLastCalledWith({ ids: '1,3' });
  expect(changes).toBe(1);
});

it('deletes what is listed once the member has confirmed it, and shows none of it meanwhile', async () => {
  const next = heldAnswer();
  // Holding back the second page keeps the moment between deletion and reload open for checking.
  const pages = [page(notice(1), notice(2, true)), next.answer];
  const setDeleteSiteSysNotice = jest.fn(() => ({ code: '0' }));
  fakeCatalogue({ message: { getSiteSysNotice: () => pages.shift(), setDeleteSiteSysNotice } });
  await lobby.open(<SystemMessageTab selected={0} />);
  await press('全部删除');
  // The first press just opens the question; nothing is sent before it is confirmed.
  expect(setDeleteSiteSysNotice).not.toHaveBeenCalled();
  await press('确认');
  expect(setDeleteSiteSysNotice).toHaveBeenCalledWith({ ids: '1,2' });
  expect([sees('notice 1'), changes]).toEqual([false, 1]);
  await act(async () => next.give(page()));
  // With no rows left the empty notice appears and the button bar goes.
  expect([sees('暂无消息记录'), sees('全部删除')]).toEqual([true, false]);
});

it('loads again when a push says that there is more', async () => {
  // The second answer holds the new notice ahead of the old one, and both must be seen after the
  // event.
  const pages = [page(notice(1)), page(notice(2), notice(1))];
  fakeCatalogue({ message: { getSiteSysNotice: () => pages.shift() } });
  await lobby.open(<SystemMessageTab selected={0} />);
  await act(async () => appEvents.emit('newMessages'));
  expect([sees('notice 2'), sees('notice 1')]).toEqual([true, true]);
});
