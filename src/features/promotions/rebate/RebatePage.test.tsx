/*
 * Tests the rebate page and the list of its payments against a faked backwater service. Each test
 * sets the answers, opens a page, presses what a member would press and looks at the texts on the
 * screen. Several also record the kind of each request, so that the order and the number of calls
 * are checked along with the texts. Clock and timezone are set so that the member's day differs
 * from the UTC day.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RakebackProcess } from '@/api/backwater';
import { update_user } from '@/store/actions/userActions';
import RakeBackRecordPage from './RakeBackRecordPage';
import RebatePage from './RebatePage';

jest.mock('@/platform/refreshControl', () => ({ RefreshControl: 'RefreshControl' }));

const lobby = testLobby();
beforeEach(() => {
  // 20:00 UTC on the 10th is 04:00 on the 11th for this member, so a day or time taken from UTC
  // would show in the results.
  jest.setSystemTime(Date.UTC(2024, 0, 10, 20));
  lobby.store.dispatch(update_user({ timezone: 'GMT+08:00' }));
});

/**
 * The sum is what varies, so a test can tell which answer is on the screen. Cards comes without a
 * list of providers to bring up the empty notice.
 */
const process = (dayReceiveRakeback: string) => ({
  code: '0',
  data: {
    rakebackTopData: { dayReceiveRakeback },
    gameTypes: [
      { apiType: 1, apiTypeName: 'Live', apiTypeBetDetailList: [{ apiName: 'Whale', ratio: '0.6%' }] },
      { apiType: 2, apiTypeName: 'Cards' },
    ],
  },
});
const due = { code: '0', data: { deadline: Date.UTC(2024, 0, 10, 20, 5), rebateAmount: '7.5' } };
/**
 * queryByText throws when several elements match, so a text asked for here may stand on the screen
 * once at most.
 */
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;

/**
 * The fakes must be in place before the page opens, as opening it already sends the init request.
 */
async function open(backwater: object) {
  const asked = fakeCatalogue({ backwater });
  await lobby.open(<RebatePage />);
  return asked;
}

it('shows each kind of game’s providers under its tab', async () => {
  await open({ getRakebackProcess: process('1') });
  expect(sees('Whale')).toBe(true);
  await fireEvent.press(screen.getByText('Cards'));
  expect([sees('Whale'), sees('暂无数据记录')]).toEqual([false, true]);
});

it('asks before it takes the rebate, by the member’s clock, and takes it once', async () => {
  // The claim's answer is held back, so that both presses below fall while the first claim is
  // still on its way.
  const { answer, give } = heldAnswer();
  const sent: string[] = [];
  await open({
    getRakebackProcess: ({ processingType }: RakebackProcess) => {
      sent.push(processingType);
      return processingType === 'confirm' ? answer : process('1');
    },
    setCheckRealTimeRakeback: due,
  });
  await fireEvent.press(screen.getByText('一键返水'));
  await lobby.wait();
  // The deadline of 20:05 UTC is 04:05 on the next day at GMT+08:00, and '7.5' is written with two
  // decimals.
  expect(sees(/2024-01-11 04:05:00.*7\.50/)).toBe(true);
  await fireEvent.press(screen.getByText('确认领取'));
  await fireEvent.press(screen.getByText('确认领取'));
  await act(async () => give(process('8.5')));
  await lobby.wait();
  // The 8.50 comes from the claim's own answer: the requests listed below hold no second init.
  expect([sees('确认领取'), sees('领取成功'), sees(/8\.50/)]).toEqual([false, true, true]);
  expect(sent).toEqual(['init', 'confirm']);
});

// Here the confirm request is answered with undefined. The last init in the list is the reload
// that RebatePage starts from onFailed.
it('closes the question and asks how it stands when a claim brings no answer', async () => {
  const sent: string[] = [];
  await open({
    getRakebackProcess: ({ processingType }: RakebackProcess) => {
      sent.push(processingType);
      return processingType === 'confirm' ? undefined : process('1');
    },
    setCheckRealTimeRakeback: due,
  });
  await fireEvent.press(screen.getByText('一键返水'));
  await lobby.wait();
  await fireEvent.press(screen.getByText('确认领取'));
  await lobby.wait();
  expect([sees('确认领取'), sees('领取成功')]).toEqual([false, false]);
  expect(sent).toEqual(['init', 'confirm', 'init']);
});

it('loads the sums anew when a claim is granted without any', async () => {
  // Each request takes the next answer: the opening, the claim that succeeds without data, then
  // the reload. One request more or less would shift them.
  const sums = [process('1'), { code: '0' }, process('8.5')];
  await open({ getRakebackProcess: () => sums.shift(), setCheckRealTimeRakeback: due });
  await fireEvent.press(screen.getByText('一键返水'));
  await lobby.wait();
  await fireEvent.press(screen.getByText('确认领取'));
  await lobby.wait();
  expect([sees('领取成功'), sees(/8\.50/)]).toEqual([true, true]);
});

// A refused check carries no data, so the page has nothing to open the dialog with, and the
// message is what remains to be seen.
it('tells why there is nothing to take', async () => {
  await open({
    getRakebackProcess: process('1'),
    setCheckRealTimeRakeback: { code: '1', message: 'nothing yet' },
  });
  await fireEvent.press(screen.getByText('一键返水'));
  await lobby.wait();
  expect([sees('nothing yet'), sees('确认领取')]).toEqual([true, false]);
});

it('lists what was paid since midnight of the member’s day', async () => {
  // The payment at 17:00 UTC falls at 01:00 on the 11th by the member's clock, which is the time
  // the row must show.
  const query = jest.fn(() => ({
    code: '0',
    data: {
      rakebacks: [{ rakeBackTime: Date.UTC(2024, 0, 10, 17), gameTypeName: 'Live', rakebackAmount: '3' }],
    },
  }));
  fakeCatalogue({ backwater: { getRealTimeRakebackRecords: query } });
  await lobby.open(<RakeBackRecordPage />);
  expect(query).toHaveBeenCalledWith({ startTime: '2024-01-11', endTime: '2024-01-12' });
  expect(sees('01:00:00')).toBe(true);
});
