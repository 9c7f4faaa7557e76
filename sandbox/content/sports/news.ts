/*
 * Holds the headlines and the names of sources, and wraps a headline in a stock report. The type
 * keeps 'hot' out of the kinds, so no headline can be filed under it.
 */
import type { NewsKind } from '../../../src/sportsInfo/request/records.ts';

/** [kind, headline, how many pictures] */
export const headlines: [kind: Exclude<NewsKind, 'hot'>, title: string, pictures: number][] = [
  ['football', '青岚竞技新帅亮相：先把后防线补齐', 1],
  ['football', '沿海联赛第十二轮前瞻：榜首之争提前上演', 3],
  ['football', '铁桥城青训再出新人，十七岁中场首秀即助攻', 2],
  ['football', '北境超级联赛因大雪调整赛程，两场比赛延期', 0],
  ['basketball', '都会篮球联盟公布全明星投票结果', 4],
  ['basketball', '山猫加时逆转黑岩，最后一秒出手改写比分', 1],
  ['basketball', '三人公开赛报名过千队，决赛移师海边', 2],
  ['esports', '五人竞技冬季赛小组赛结束，赤羽战队全胜出线', 3],
  ['esports', '零点小队宣布新阵容，前队长转任教练', 1],
  ['other', '湖畔公开赛：沈星遥苦战三盘晋级八强', 1],
  ['other', '海滩排球巡回赛迎来史上最晚的一场决赛', 0],
];

export const sources = ['鲸屿体育', '沿海晚报', '球场边'];

/**
 * Each cover becomes a paragraph of its own, in the order given; with none, the text simply goes
 * on.
 */
export const article = (title: string, covers: readonly string[]): string =>
  `<p>${title}。本报记者现场报道，赛前球迷早早来到球场，气氛热烈。</p>
  ${covers.map((cover) => `<p><img alt="" src="${cover}"></p>`).join('')}
  <p>主教练赛后表示，球队会继续专注于每一场比赛。更多消息请留意后续报道。</p>
  <p><a href="https://example.com/news" target="_blank">查看完整赛程</a></p>`;
