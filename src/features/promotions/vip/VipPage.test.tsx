/*
 * Runs the whole VIP page against faked answers and checks what a member sees and which calls go
 * out. Each test passes open only the answers it wants changed, and the rest come from the shared
 * record and detail. Where a test has to follow a reload, its answer is a function, so that a
 * value changed midway reaches the next call. The list that open returns holds the names of the
 * calls made, which is how claims and reloads are counted.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { VipPrivilegeData } from '@/api/vip';
import { appEvents } from '@/core/events';
import { navigation } from '@/core/navigation/navigation';
import VipPage from './VipPage';

const lobby = testLobby();

const gifts = (sum: number) => [{ transactionWay: 'vip_weekly', gift: sum }];
/**
 * The targets grow with the number: grade 4 asks for 400 in deposits and 4000 in stakes.
 */
const grade = (number: number) => ({
  gradCode: `VIP${number}`,
  gradAlias: `V${number}`,
  depositAmount: number * 100,
  effectiveAmount: number * 1000,
  vipGradsNow: gifts(number),
});
/**
 * Against grade 4 the deposits of 400 only equal the target, while the stakes of 4000.01 just
 * exceed theirs. The grades are listed out of order on purpose, as the page has to sort them
 * before it looks for the next one.
 */
const record = {
  vipGrad: 'VIP3',
  vipGradCode: '3',
  nextVipGrad: 'VIP4',
  nextVipGradCode: '4',
  totalDepositAmount: 400,
  totalEffectiveAmount: 4000.01,
  promotionCondition: '3',
  vipGradsCurrent: [{ transactionWay: 'vip_weekly', gift: 8, checkState: '10' }],
  vipGradsAlias: [5, 3, 4].map(grade),
};
const detail = { vipDetails: { keyTwo: [1], keyThree: [1] }, vipIntroduction: 'how it goes' };
/**
 * The comma after the type parameter is needed in a tsx file, where the bracket would otherwise be
 * read as the start of an element.
 */
const ok = <Data,>(data: Data) => ({ code: '0', data });

/**
 * The fakes have to be in place before the page opens, since it asks for both answers at once. The
 * test's own entries are spread last and so replace the defaults.
 */
async function open(vip: object) {
  const asked = fakeCatalogue({ vip: { getVipPrivilege: ok(record), getVipDetail: ok(detail), ...vip } });
  await lobby.open(<VipPage />);
  return asked;
}
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;

it('has a way back and a way to try again while the grade has not come', async () => {
  let answer: unknown = { code: '9', message: 'closed' };
  await open({ getVipPrivilege: () => answer });
  expect([sees('VIP权益'), sees('closed')]).toEqual([true, true]);
  answer = ok(record);
  await fireEvent.press(screen.getByText('重试'));
  await lobby.wait();
  expect(sees('当前会员等级 VIP3')).toBe(true);
});

it('shows what the next grade takes and brings; a target that is only just met is still open', async () => {
  await open({});
  expect(sees('升级 V4，即可享受以下权益')).toBe(true);
  expect([sees('立即存款'), sees('去投注'), sees('已完成')]).toEqual([true, false, true]);
  const events: unknown[] = [];
  const stops = [
    appEvents.on('savingtab', (page) => events.push(page)),
    appEvents.on('appTabbar', (tab) => events.push(tab)),
  ];
  // The mock keeps the press from really navigating, so the page stays and only the arguments are
  // checked.
  const push = jest.spyOn(navigation, 'push').mockReturnValue();
  await fireEvent.press(screen.getByText('立即存款'));
  for (const stop of stops) stop();
  expect(events).toEqual([0, 'saving']);
  expect(push).toHaveBeenCalledWith('drawer', { screen: 'saving', params: { page: 0 } });
});

it.each<[string, Partial<VipPrivilegeData>, string[], string[]]>([
  ['the lowest grade', { vipGrad: '', vipGradCode: '0' }, ['当前会员等级 VIP0'], ['等级奖励']],
  ['the highest', { nextVipGrad: '', nextVipGradCode: '' }, ['how it goes'], ['Lv.3', '目标存款']],
  ['a sum that the site leaves out', { totalDepositAmount: '' }, ['累计有效投注'], ['累计存款']],
])('leaves out what does not concern %s', async (_, fields, shown, missing) => {
  // Filtering both lists by what is on screen and comparing with the first checks two things at
  // once: all expected texts are there, and none of the unwanted ones.
  await open({ getVipPrivilege: ok({ ...record, ...fields }) });
  expect([...shown, ...missing].filter(sees)).toEqual(shown);
});

it('reads figures that come as texts and texts that come as figures', async () => {
  // An object stands where a list of gifts is expected, and the target is a text with thousands
  // separators.
  const next = { ...grade(4), depositAmount: '100,000.00', vipGradsNow: {} };
  const [reward] = record.vipGradsCurrent;
  const sent = { totalDepositAmount: '52,000.00', vipGradsCurrent: [{ ...reward, checkState: 10 }] };
  await open({ getVipPrivilege: ok({ ...record, ...sent, vipGradsAlias: [next] }) });
  expect(['(52,000.00 / 100,000.00)', '立即存款', '马上申领'].map(sees)).toEqual([true, true, true]);
});

it('claims a reward once, however often it is pressed, and shows its new state', async () => {
  const { answer, give } = heldAnswer();
  let checkState = '10';
  const asked = await open({
    getVipPrivilege: () => ok({ ...record, vipGradsCurrent: [{ ...record.vipGradsCurrent[0], checkState }] }),
    setApplyStatus: () => answer,
  });
  await fireEvent.press(screen.getByText('马上申领'));
  // The first claim is still unanswered at this second press, which must not send another. After
  // the reload the state is 30, whose button takes a press without claiming.
  await fireEvent.press(screen.getByText('马上申领'));
  checkState = '30';
  await act(async () => give(ok(null)));
  await lobby.wait();
  await fireEvent.press(screen.getByText('火速审核中'));
  expect(asked.filter((name) => name === 'setApplyStatus')).toHaveLength(1);
});

it('lets the server’s reason stand after a refusal, though the page loads again', async () => {
  const asked = await open({ setApplyStatus: { code: '7', message: 'too late' } });
  await fireEvent.press(screen.getByText('马上申领'));
  await lobby.wait(900);
  expect(sees('too late')).toBe(true);
  // One call is the first load, the other the reload after the refusal.
  expect(asked.filter((name) => name === 'getVipPrivilege')).toHaveLength(2);
});

it('takes no reward that is worth nothing', async () => {
  const vipGradsCurrent = [{ transactionWay: 'vip_weekly', gift: 0, checkState: '10' }];
  const asked = await open({ getVipPrivilege: ok({ ...record, vipGradsCurrent }) });
  await fireEvent.press(screen.getByText('马上申领'));
  expect(asked).not.toContain('setApplyStatus');
});
