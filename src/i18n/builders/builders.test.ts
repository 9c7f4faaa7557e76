/*
 * Checks the texts that are worked out from values, by calling them as the pages do and comparing
 * whole sentences. Most cases sit at the edges where a text changes shape: an amount of nothing, a
 * value left out, a code in other letters. The last cases reload the modules, because the wording
 * there hangs on the skin.
 */
import { deposit as englishDeposit } from '../en-US/deposit';
import { customerService } from '../zh-CN/customerService';
import { deposit } from '../zh-CN/deposit';
import { lineDetection } from '../zh-CN/lineDetection';
import { mineFavorites } from '../zh-CN/mineFavorites';
import { mySharePage } from '../zh-CN/mySharePage';
import { redPacket } from '../zh-CN/redPacket';
import { securityCenter } from '../zh-CN/securityCenter';
import { vip } from '../zh-CN/vip';

const lost = ['很遗憾', '差一点就中奖了哟!'];

// The kind redbag01 names the sum; other kinds just congratulate. An amount of 0 or the text
// 'null' counts as no win, whatever the kind.
test.each([
  ['redbag01', 8, ['恭喜您', '获得了8元红包！']],
  ['redbag02', '8.00', ['恭喜您获得']],
  ['a kind of tomorrow', 8, ['恭喜您获得']],
  ['redbag01', 0, lost],
  ['redbag02', 'null', lost],
])('a red packet of the kind %s with %s in it', (kind, amount, lines) => {
  expect(redPacket.toObtain(kind, amount)).toEqual(lines);
});

// The text '0' keeps the clause about bets, while the number 0 and null drop it.
test.each([
  [50, '推荐好友成功注册并存款满100元，同时有效投注额满50元，你将会获得10元奖励'],
  ['0', '推荐好友成功注册并存款满100元，同时有效投注额满0元，你将会获得10元奖励'],
  [0, '推荐好友成功注册并存款满100元，你将会获得10元奖励'],
  [null, '推荐好友成功注册并存款满100元，你将会获得10元奖励'],
])('the share rule with bets of %p', (bets, rule) => {
  expect(mySharePage.sharedReward(100, bets, 10)).toBe(rule);
});

test('only the exact code of a payout channel has a name of its own', () => {
  // Case matters: 'e-cny' has its own name, but 'E-CNY' gets the general form, the code with 地址
  // behind it.
  expect(['e-cny', 'E-CNY', 'USDT'].map(securityCenter.address)).toEqual([
    '钱包编号',
    'E-CNY地址',
    'USDT地址',
  ]);
});

test.each([
  ['3', "今日已存款 <span style='color: red'>100</span>，已完成有效投注<span style='color: red'>20</span>"],
  ['1', "今日已存款 <span style='color: red'>100</span>"],
  ['', "今日已完成有效投注<span style='color: red'>20</span>"],
])('the progress of a day, told as type "%s"', (type, html) => {
  const progress = { deposit: 100, effective: 20, type };
  expect(vip.privilege.todayDepositedAndBet({ ...progress, wordColor: 'red' })).toBe(html);
  // Without a colour the spans say inherit, so the same expected text serves both calls.
  expect(vip.privilege.todayDepositedAndBet(progress)).toBe(html.replaceAll('red', 'inherit'));
});

/**
 * The heading ends with a line break and each point begins with one, which leaves an empty line
 * between them. With both points missing, the heading keeps its break.
 */
const heading = '提醒您！您還有稽核點尚未達成，請先完成後方可取款！\n';
const depositPoint = '\n• 存款稽核点：再达成 500.00 有效投注额，可免扣除行政费用 5.00';
const discountPoint = '\n• 优惠稽核点：再达成 80.00 有效投注额，可免扣除优惠 8.00';

test.each([
  ['500.00', '80.00', heading + depositPoint + discountPoint],
  ['---', '80.00', heading + discountPoint],
  ['500.00', '---', heading + depositPoint],
  ['---', '---', heading],
])(
  'a withdrawal that lacks bets of %s for the deposit and %s for the discount',
  (forDeposit, forDiscount, text) => {
    const reminder = deposit.withdrawal.WithdrawalCenter.auditAlertHtmlMsg;
    expect(reminder(forDeposit, '5.00', forDiscount, '8.00')).toBe(text);
  },
);

test('the time of a refresh is that of the device when the text is drawn', () => {
  // Months count from 0, so 0 is January and 10 is November. The clock is set from local parts, as
  // the text shows the device's own time.
  jest.useFakeTimers({ now: new Date(2024, 0, 2, 3, 4, 5) });
  expect(deposit.fundCenterContainer.fundSynchronized()).toBe('资金已完成同步 2024.01.02 03:04:05');
  jest.setSystemTime(new Date(2024, 10, 12, 13, 14, 15));
  expect(deposit.fundCenterContainer.fundSynchronizedTime()).toBe('同步时间: 2024-11-12 13:14:15');
  jest.useRealTimers();
});

test('values stand where each language wants them, and a missing one leaves no trace', () => {
  const { digiccyToast } = deposit.withdrawal.WithdrawalCenter;
  expect(digiccyToast('USDT').match(/USDT/g)).toHaveLength(2);
  expect(customerService.appVersion('1.2.0', '')).toBe('APP版本：V1.2.0');
  expect(customerService.loginIP('', '10.0.0.1')).toBe('登陆IP： 10.0.0.1');
  // A coin that the server has not named.
  const unnamed = undefined as unknown as string;
  // The missing name becomes an empty text, but the spaces on both sides of its place stay: hence
  // two in a row.
  expect(englishDeposit.withdrawal?.walletInfo?.bindWithdrawalMethod?.(unnamed)).toBe('Please bind  first');
});

test("the start-up screen speaks in a hostess's voice in the live-streaming app alone", () => {
  expect(lineDetection.entering('live_stream')).toBe('小姐姐入场中...');
  expect(lineDetection.entering('black')).toBe('正在进入中...');
  expect(lineDetection.error.host.message('', '1.2.0')).toContain('\n当前ip:获取失败\n版本号:v1.2.0');
});

test('games played lately are listed by time or else by count', () => {
  expect(['loginTime', 'playCount', ''].map(mineFavorites.playedType)).toEqual([
    '按时间',
    '按次数',
    '按次数',
  ]);
});

test.each([
  ['quinmar_627', '充值', 'Top-up'],
  ['black', '存款', 'Deposit'],
])('the deposit tab under the skin %s', (skin, chinese, english) => {
  // A registry of its own makes each case load the texts anew; otherwise the second skin could
  // meet modules already loaded under the first.
  jest.isolateModules(() => {
    // doMock isn't hoisted, so it can use the case's skin, but it has to run before the requires
    // below.
    jest.doMock('@/theme/AppTheme', () => ({ AppTheme: { SKIN_TYPE: skin } }));
    const { home }: typeof import('../zh-CN/home') = require('../zh-CN/home');
    const { home: inEnglish }: typeof import('../en-US/home') = require('../en-US/home');
    // The right sidebar keeps the same word under both skins.
    expect([home.deposit, home.rightSidebar.deposit]).toEqual([chinese, '存款']);
    expect([inEnglish.leftSidebar.deposit, inEnglish.rightSidebar?.deposit]).toEqual([english, 'Deposit']);
  });
});
