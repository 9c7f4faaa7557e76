/*
 * Builds the HTML of one promotion's page from fixed texts: when it runs, what it is, a table of
 * rewards if its kind has one, the common rules and the banner. The reward table is found by the
 * promotion's `code`, so promotions of the same kind show the same one.
 */
import { bannerPicture, type Promotion } from './promotions.ts';
import { say } from './say.ts';

type Words = [chinese: string, english: string];

/** What the promotion's page says of its rewards, by kind: a table, its first row the titles. */
const TABLES: Record<string, Words[][]> = {
  first_deposit: [
    [
      ['首次存款', 'First deposit'],
      ['赠送', 'Bonus'],
      ['最高', 'At most'],
    ],
    [
      ['任意金额', 'Any sum'],
      ['50%', '50%'],
      ['1888 元', '¥1,888'],
    ],
  ],
  effective_transaction: [
    [
      ['当日有效投注', "The day's valid bets"],
      ['奖金', 'Prize'],
    ],
    [
      ['500 元', '¥500'],
      ['8 元', '¥8'],
    ],
    [
      ['5000 元', '¥5,000'],
      ['88 元', '¥88'],
    ],
    [
      ['50000 元', '¥50,000'],
      ['688 元', '¥688'],
    ],
  ],
  back_water: [
    [
      ['赛事', 'Sport'],
      ['返水', 'Rebate'],
    ],
    [
      ['足球、篮球', 'Football, basketball'],
      ['1.2%', '1.2%'],
    ],
    [
      ['其他', 'Others'],
      ['1.0%', '1.0%'],
    ],
  ],
};

/**
 * Shown on each promotion's page, whatever its kind or status, so a rule that holds for just one
 * offer does not belong here.
 */
const RULES: Words[] = [
  [
    '所有会员均可参加，每位会员、每个手机号仅限一个账号。',
    'Every member may take part, with one account for each person and phone number.',
  ],
  [
    '符合条件后点击下方按钮申请，审核通过后彩金自动存入中心钱包。',
    'When you qualify, apply with the button below. What is granted goes to your main wallet by itself.',
  ],
  ['彩金无流水要求，可直接投注或提款。', 'The bonus needs no turnover: bet it or withdraw it.'],
  ['如有疑问，请联系在线客服。', 'Any questions? Our customer service is glad to help.'],
];

/** The text of a promotion's page, as the site's editors wrote it. */
export function promotionPage({ code, english, name, art, status }: Promotion, locale?: string): string {
  const tell = (words: Words) => say(locale, ...words);
  // A kind without a table, such as `content`, leaves `titles` undefined, and the whole rewards
  // section is dropped, heading included. For `effective_transaction` the first row becomes the
  // titles and the other three the body.
  const [titles, ...rows] = TABLES[code] ?? [];
  const line = (cells: Words[], tag: string) =>
    `<tr>${cells.map((cell) => `<${tag} style="padding: 6px 8px; text-align: center">${tell(cell)}</${tag}>`).join('')}</tr>`;
  const table = titles
    ? `<p><strong>${tell(['奖励', 'Rewards'])}</strong></p><table cellpadding="0" style="width: 100%; margin: 6px 0 12px">${line(titles, 'th')}${rows.map((row) => line(row, 'td')).join('')}</table>`
    : '';
  // `running` is no status of a promotion but stands for a missing one. A new status needs a text
  // here as well: the cast below hides a missing entry from the type check, and spreading
  // undefined into `say` would throw.
  const time: Record<string, Words> = {
    running: ['活动长期有效', 'Open until further notice'],
    notStarted: ['即将开启，敬请期待', 'Opens soon'],
    finished: ['活动已圆满结束，感谢参与', 'This one is over. Thank you for taking part'],
  };
  return `<p><strong>${tell(['活动时间', 'When'])}</strong></p><p style="margin-bottom: 12px">${tell(time[status ?? 'running'] as Words)}</p>
<p><strong>${tell(['活动内容', 'What'])}</strong></p><p style="margin-bottom: 12px">${tell([name, english])}</p>
${table}<p><strong>${tell(['活动规则', 'Rules'])}</strong></p><ol style="padding-left: 20px; margin-bottom: 12px">${RULES.map((rule) => `<li>${tell(rule)}</li>`).join('')}</ol>
<p><img src="${bannerPicture(art, locale)}" alt=""></p>`;
}
