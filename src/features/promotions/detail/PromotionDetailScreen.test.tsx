/*
 * Opens the promotion page in a test lobby with a faked server and checks loading, applying and
 * leaving. Each test first stores a promotion in the cache, because the page is opened without an
 * id and falls back to the one stored there. Answers that have to arrive at a chosen moment are
 * held and given by hand, so that a test can press or leave in between.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { AppToast } from '@/core/overlay/AppToast';
import PromotionDetailScreen from './PromotionDetailScreen';

const lobby = testLobby();
const promotion = { searchId: 'p1', updateTime: 1, name: '周周返', code: 'regist_send' };

it('keeps its header and offers another try when the text can’t be had', async () => {
  await CacheTool.set('promotionItem', promotion);
  const answers = [
    { code: '0', data: {} },
    { code: '0', data: { code: '<p>text</p>' } },
  ];
  // The first answer has code '0' but no text, which counts as failed; the retry takes the second,
  // which has one.
  fakeCatalogue({ activity: { getActivityById: () => answers.shift() } });
  await lobby.open(<PromotionDetailScreen />);
  expect(screen.getByText('优惠详情')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('重试'));
  await lobby.wait();
  expect(screen.queryByText('重试')).toBeNull();
  expect(screen.getByText('周周返')).toBeOnTheScreen();
});

it('sends one application however often the button is pressed, and shows what came of it', async () => {
  await CacheTool.set('promotionItem', promotion);
  const held = heldAnswer();
  const asked = fakeCatalogue({
    activity: {
      getActivityById: { code: '0', data: { code: '<p>text</p>' } },
      setToApplyActivity: () => held.answer,
    },
  });
  await lobby.open(<PromotionDetailScreen />);
  // Both presses fall before the answer is given, so the second meets an application still on its
  // way.
  for (let press = 0; press < 2; press += 1) await fireEvent.press(screen.getByText('活动申请'));
  await act(async () => held.give({ code: '0', data: { status: 0, applyResult: '尚未达到要求' } }));
  await lobby.wait(3000);
  expect(asked.filter((name) => name === 'setToApplyActivity')).toHaveLength(1);
  expect(screen.getByText('尚未达到要求')).toBeOnTheScreen();
});

it('calls for a red packet only once it is known which, and once for each press', async () => {
  await CacheTool.set('promotionItem', { ...promotion, code: 'money' });
  // While this answer is held the page is loading and the packet's name unknown, so the apply
  // button must be missing.
  const held = heldAnswer();
  fakeCatalogue({ activity: { getActivityById: () => held.answer } });
  const called = jest.fn();
  const stop = appEvents.on('openRedPacket', called);
  await lobby.open(<PromotionDetailScreen />);
  expect(screen.queryByText('活动申请')).toBeNull();
  await act(async () => held.give({ code: '0', data: { code: '<p>text</p>', name: 'packet9' } }));
  await lobby.wait();
  await fireEvent.press(screen.getByText('活动申请'));
  // The name that came with the text, 'packet9', is what the event carries. Comparing the whole
  // list of calls also proves that one press emits just once.
  expect(called.mock.calls).toEqual([['packet9']]);
  stop();
});

it('tells nobody of a refusal who has left before it came', async () => {
  await CacheTool.set('promotionItem', promotion);
  const held = heldAnswer();
  fakeCatalogue({ activity: { getActivityById: () => held.answer } });
  const told = jest.spyOn(AppToast, 'error');
  const page = await lobby.open(<PromotionDetailScreen />);
  await page.unmount();
  // With the page still open this refusal would raise a toast. Unmounting has already outdated the
  // load, which therefore stops before it gets there.
  await act(async () => held.give({ code: '9', message: '活动已下架' }));
  expect(told).not.toHaveBeenCalled();
  told.mockRestore();
});
