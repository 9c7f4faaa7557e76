import { mySharePage } from '../zh-CN/mySharePage';
import { redPacket } from '../zh-CN/redPacket';
import { securityCenter } from '../zh-CN/securityCenter';
import { vip } from '../zh-CN/vip';

const lost = ['很遗憾', '差一点就中奖了哟!'];

test.each([
  ['redbag01', 8, ['恭喜您', '获得了8元红包！']],
  ['redbag02', '8.00', ['恭喜您获得']],
  ['a kind of tomorrow', 8, ['恭喜您获得']],
  ['redbag01', 0, lost],
  ['redbag02', 'null', lost],
])('a red packet of the kind %s with %s in it', (kind, amount, lines) => {
  expect(redPacket.toObtain(kind, amount)).toEqual(lines);
});

test.each([
  [50, '推荐好友成功注册并存款满100元，同时有效投注额满50元，你将会获得10元奖励'],
  ['0', '推荐好友成功注册并存款满100元，同时有效投注额满0元，你将会获得10元奖励'],
  [0, '推荐好友成功注册并存款满100元，你将会获得10元奖励'],
  [null, '推荐好友成功注册并存款满100元，你将会获得10元奖励'],
])('the share rule with bets of %p', (bets, rule) => {
  expect(mySharePage.sharedReward(100, bets, 10)).toBe(rule);
});

test('only the exact code of a payout channel has a name of its own', () => {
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
  expect(vip.privilege.todayDepositedAndBet(progress)).toBe(html.replaceAll('red', 'inherit'));
});
