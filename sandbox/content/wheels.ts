import type { RotaryType } from '../../src/api/activity.ts';

interface Wheel {
  /** In points. */
  cost: number;
  /** In yuan, from the cheapest on; the more a prize is worth, the rarer it is. */
  prizes: number[];
  /** For all members together. */
  count: number;
}

export const wheels: Record<RotaryType, Wheel> = {
  silver: { cost: 10, prizes: [1, 2, 3, 8, 18], count: 500 },
  gold: { cost: 50, prizes: [8, 12, 18, 28, 58, 88, 188], count: 100 },
  diamond: { cost: 200, prizes: [38, 58, 88, 188, 388, 888, 1888], count: 3 },
};

/** Every member begins with these, and gets one more for each 100 yuan that they bet. */
export const FIRST_POINTS = 88;

/** Who has won lately, beside the members of the demo. */
export const earlierWinners: [name: string, wheel: RotaryType, money: number][] = [
  ['haitun668', 'gold', 88],
  ['sunny2020', 'silver', 18],
  ['bluewhale', 'diamond', 1888],
  ['linfeng', 'silver', 8],
  ['moonlight', 'gold', 188],
  ['xiaoyu99', 'silver', 3],
  ['captain7', 'diamond', 388],
  ['yueer520', 'gold', 58],
];

export const introduction = {
  zh_CN: `<p><b>活动时间</b></p><p>长期有效</p><br/><p><b>如何获得积分</b></p><p>每位会员赠送 88 积分，有效投注每满 100 元再得 1 积分。</p><br/>
<table width="100%"><tr><th>轮盘</th><th>每次消耗</th><th>最高奖金</th></tr><tr><td>白银轮盘</td><td>10 积分</td><td>18 元</td></tr><tr><td>黄金轮盘</td><td>50 积分</td><td>188 元</td></tr><tr><td>钻石轮盘</td><td>200 积分</td><td>1888 元</td></tr></table><br/>
<p><b>活动规则</b></p><p>奖金即时存入中心钱包，一倍流水即可提款；奖项数量有限，先到先得。</p>`,
  en_US: `<p><b>When</b></p><p>Always</p><br/><p><b>How to get points</b></p><p>Every member has 88 to begin with, and one more for each ¥100 of valid bets.</p><br/>
<table width="100%"><tr><th>Wheel</th><th>A draw costs</th><th>Up to</th></tr><tr><td>Silver</td><td>10 points</td><td>¥18</td></tr><tr><td>Gold</td><td>50 points</td><td>¥188</td></tr><tr><td>Diamond</td><td>200 points</td><td>¥1,888</td></tr></table><br/>
<p><b>Rules</b></p><p>Prizes are paid at once and must be bet once before they can be withdrawn. First come, first served.</p>`,
};
