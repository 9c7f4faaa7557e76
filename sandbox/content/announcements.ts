/*
 * Holds the notices in Chinese and English and hands out the list that a request's type asks for.
 * Each text is put in the reader's language, gets a time counted back from now, and for the
 * deposit page and the greetings is also encoded. Nothing sorts the lists: they go out in the
 * order in which they are written.
 */
import type { Announcement } from '../../src/api/origin.ts';
import { say } from './say.ts';

const HOUR = 3_600_000;

/**
 * Ages are given in hours, not dates, so the notices look equally fresh whenever the server runs.
 */
type Text = [hoursAgo: number, chinese: string, english: string];

const GENERAL: Text[] = [
  [
    2,
    '【存款提醒】每次充值前请先在充值页获取最新收款账户，转入旧账户的款项将无法及时到账，感谢您的配合。',
    'Before each deposit, take the current account from the deposit page. Transfers to old accounts arrive late.',
  ],
  [
    9,
    '【新游上线】荆莓熊新作《海盗藏宝湾》现已开放，首周进入游戏即可领取航海宝箱一个。',
    "New: Buccaneer's Bay by Bramblebear. Open it in its first week and receive a sea chest.",
  ],
  [
    27,
    '【维护通知】丘鼓电子将于本周四 06:00 至 08:00 例行升级，期间暂停进入，未结算注单会在升级后自动派彩。',
    'Drumlin games pause for an upgrade on Thursday, 06:00 to 08:00. Open bets are settled afterwards.',
  ],
  [
    50,
    '【提款说明】银行卡提款平均 5 分钟到账，周末高峰时段请耐心等待；如超过 30 分钟，请联系在线客服处理。',
    'Withdrawals to a bank card take about 5 minutes. After 30 minutes, please ask customer service.',
  ],
];

/**
 * An age of 0 makes the greeting as new as the request itself.
 */
const AFTER_REGISTERING: Text[] = [
  [
    0,
    '欢迎来到鲸屿！您的账号已开通。请先在安全中心绑定手机并设置安全密码，再开始您的第一局。',
    'Welcome to Whalisle! Your account is open. Set a security password and bind your phone before you start.',
  ],
];

const AFTER_SIGNING_IN: Text[] = [
  [
    1,
    '欢迎回来！本周签到满 5 天可多领一份礼金，今天别忘了签到。理性娱乐，量力而行。',
    'Welcome back! Sign in on five days this week for an extra bonus. Play for fun, and within your means.',
  ],
];

const ON_THE_DEPOSIT_PAGE: Text[] = [
  [
    3,
    '【存款须知】收款账户会不定期更换，请以本页显示为准；存款金额请与提交金额一致，以便秒到账。',
    'Accounts change from time to time: pay to the one shown here, and exactly the sum that you submit.',
  ],
  [
    30,
    '【优惠】USDT 与比特币存款，笔笔加送 2%，次数不限。',
    'Pay in with crypto and get 2% on every deposit.',
  ],
];

/** These lists travel as Base64, in which a "/" would not survive the server's own text filter. */
const encode = (text: string) => Buffer.from(text).toString('base64').replaceAll('/', '(&)');

/** "3" greets after registering, "4" after signing in. */
export const isGreeting = (type?: string): boolean => type === '3' || type === '4';

/** Without a type the home page's own. */
export function announcements(type = '', locale?: string): Announcement[] {
  // Object keys are strings, so a type of "1" finds the list under 1. The home page's list answers
  // both to that and to no type.
  const lists: Record<string, Text[]> = {
    '': GENERAL,
    1: GENERAL,
    2: ON_THE_DEPOSIT_PAGE,
    3: AFTER_REGISTERING,
    4: AFTER_SIGNING_IN,
  };
  // A type without a list, such as "9", gives an empty array.
  return (lists[type] ?? []).map(([hoursAgo, chinese, english]) => {
    const content = say(locale, chinese, english);
    // Types 2, 3 and 4 go out encoded, the general list as plain text. A reader must turn "(&)"
    // back into "/" before decoding. An age of 2 hours puts `publishTime` 7,200,000 ms back.
    return {
      content: type === '2' || isGreeting(type) ? encode(content) : content,
      publishTime: Date.now() - hoursAgo * HOUR,
      countdown: 15,
    };
  });
}
