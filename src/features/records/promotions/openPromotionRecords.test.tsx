/*
 * Opens the promotion records three times against one queue of answers: a refusal, a list with one
 * row, and a count of zero. Each press takes the next answer, so the order of the queue is the
 * order of the steps.
 */
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { openPromotionRecords } from './openPromotionRecords';

const lobby = testLobby();
const sees = (text: string) => screen.queryAllByText(text).length > 0;
const row = {
  activityName: '周周返',
  checkState: '2',
  preferentialValue: 88,
  preferentialAuditName: '有效投注',
};

it('says why nothing opens, asks again at the next press, and tells the time of the zone', async () => {
  // 20:00 UTC on 10 March is 04:00 on 11 March at GMT+08:00, the text expected below.
  const answers = [
    { code: '9', message: '系统繁忙' },
    { code: '0', data: { list: [{ ...row, applyTime: Date.UTC(2024, 2, 10, 20) }], totalCount: '1' } },
    { code: '0', data: { list: [row], totalCount: 0 } },
  ];
  await lobby.open(<View />);
  const press = async () => {
    await act(async () => void openPromotionRecords(async () => answers.shift(), 'GMT+08:00'));
    await lobby.wait(5000);
  };
  await act(async () => void openPromotionRecords(async () => answers.shift(), 'GMT+08:00'));
  await lobby.wait();
  expect([sees('系统繁忙'), sees('优惠记录')]).toEqual([true, false]);
  await lobby.wait(5000);
  await press();
  expect([sees('周周返'), sees('2024-03-11 04:00:00')]).toEqual([true, true]);
  // If this page stayed open, its card would still be found after the last press.
  await fireEvent.press(screen.getByLabelText('关闭'));
  await press();
  expect([sees('周周返'), sees('暂无优惠记录')]).toEqual([false, true]);
});
