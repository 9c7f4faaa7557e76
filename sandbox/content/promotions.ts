/*
 * Keeps the list of promotions and turns it into the messages that the app reads. `asMessage`
 * converts one promotion for a language, and `promotionTypes` uses it twice over: for the lists
 * grouped by type and for the flat list of them all. Both follow the order of the list below, and
 * the groups follow the order of `TYPES`.
 */
import type { ActivityMessage, ActivityType } from '../../src/api/types.ts';
import { picture } from './files.ts';
import { say } from './say.ts';

export interface Promotion {
  /**
   * The one field that tells promotions apart. `code` does not: p1010 and p1014 share
   * `everyday_first_deposit`, and p1005 and p1015 share `deposit_send`.
   */
  searchId: string;
  /**
   * Must be a key of `TYPES`. As plain text it is not checked, and a promotion with an unknown
   * type would be in the flat list but in no group.
   */
  type: string;
  name: string;
  english: string;
  /** What kind of offer it is. */
  code: string;
  /** Its banner. */
  art: string;
  /** Without it, it runs. */
  status?: 'finished' | 'notStarted';
}

/**
 * The keys are sent to the app as `activityKey` and matched against each promotion's `type`, so
 * renaming one means renaming it in the list too.
 */
const TYPES: Record<string, [chinese: string, english: string]> = {
  newcomer: ['新人专享', 'Newcomers'],
  daily: ['日常优惠', 'Every day'],
  live: ['真人优惠', 'Live'],
  casino: ['电子优惠', 'Casino'],
  sports: ['体育优惠', 'Sports'],
};

export const promotions: Promotion[] = [
  {
    searchId: 'p1001',
    type: 'newcomer',
    name: '新会员首存礼 最高 1888 元',
    english: 'First deposit gift, up to ¥1,888',
    code: 'first_deposit',
    art: 'welcome',
  },
  {
    searchId: 'p1002',
    type: 'live',
    name: '真人百家乐周榜 百万奖金',
    english: 'Weekly baccarat race, one million in prizes',
    code: 'content',
    art: 'live',
  },
  {
    searchId: 'p1003',
    type: 'casino',
    name: '捕鱼嘉年华 金币翻倍',
    english: 'Fishing carnival: double coins',
    code: 'content',
    art: 'fishing',
  },
  {
    searchId: 'p1004',
    type: 'sports',
    name: '体育返水加码 1.2%',
    english: 'Sports rebate raised to 1.2%',
    code: 'back_water',
    art: 'sports',
  },
  {
    searchId: 'p1005',
    type: 'daily',
    name: '数字币充值 笔笔加赠 2%',
    english: 'Pay in by digital coin, 2% extra each time',
    code: 'deposit_send',
    art: 'deposit',
  },
  {
    searchId: 'p1006',
    type: 'daily',
    name: '尊享会员 逐级有礼',
    english: 'VIP gifts at every level',
    code: 'content',
    art: 'vip',
  },
  {
    searchId: 'p1007',
    type: 'newcomer',
    name: '注册就送 18 元彩金',
    english: '¥18 for signing up',
    code: 'regist_send',
    art: 'register',
  },
  {
    searchId: 'p1008',
    type: 'newcomer',
    name: '二存加赠 30% 最高 888 元',
    english: '30% on the second deposit, up to ¥888',
    code: 'second_deposit',
    art: 'second',
  },
  {
    searchId: 'p1009',
    type: 'newcomer',
    name: '三存再送 20% 最高 588 元',
    english: '20% on the third deposit, up to ¥588',
    code: 'third_deposit',
    art: 'third',
  },
  {
    searchId: 'p1010',
    type: 'daily',
    name: '每日首存 多送 38 元',
    english: "¥38 for each day's first deposit",
    code: 'everyday_first_deposit',
    art: 'morning',
  },
  {
    searchId: 'p1011',
    type: 'casino',
    name: '有效投注达标奖 最高 688 元',
    english: 'Turnover prize, up to ¥688',
    code: 'effective_transaction',
    art: 'bets',
  },
  {
    searchId: 'p1012',
    type: 'live',
    name: '盈亏陪伴金 赢有加奖 输有救援',
    english: 'Win or lose: a prize or a hand up',
    code: 'profit_loss',
    art: 'rescue',
  },
  {
    searchId: 'p1013',
    type: 'daily',
    name: '天天红包雨 最高 18.88 元',
    english: 'Red packets every day, up to ¥18.88',
    code: 'money',
    art: 'packets',
  },
  {
    searchId: 'p1014',
    type: 'sports',
    name: '冰雪嘉年华 百万奖池即将开启',
    english: 'Winter carnival: a million in prizes',
    code: 'everyday_first_deposit',
    art: 'winter',
    status: 'notStarted',
  },
  {
    searchId: 'p1015',
    type: 'daily',
    name: '中秋团圆礼',
    english: 'Harvest moon gifts',
    code: 'deposit_send',
    art: 'autumn',
    status: 'finished',
  },
];

/** The banner for a language: the lettering on it is part of the drawing. */
export const bannerPicture = (art: string, locale?: string): string =>
  picture(`banner/${art}${say(locale, '', '.en')}`);

/**
 * Date.UTC counts months from 0, so the 8 is September. The moment is fixed and the same for each
 * promotion, so `updateTime` says nothing about which of them is newer.
 */
const SINCE = Date.UTC(2026, 8, 1);

export function asMessage(
  { searchId, name, english, code, art, status: special }: Promotion,
  locale?: string,
): ActivityMessage {
  // A promotion without a status is sent as `processing`. The promotion's page has its own word
  // for the same case, `running`, so the two must not be compared directly.
  const status = special ?? 'processing';
  // The status goes out under two names, and the one banner serves as both the upright and the
  // horizontal photo.
  return {
    searchId,
    updateTime: SINCE,
    name: say(locale, name, english),
    code,
    activityCode: status,
    status,
    photo: bannerPicture(art, locale),
    horizontalPhoto: bannerPicture(art, locale),
  };
}

/** All promotions, and the same by kind. */
export function promotionTypes(locale?: string) {
  // Goes through the types, not the promotions, so a type that has none still appears, with an
  // empty list. As the list stands, `daily` gets five and `live` two.
  const activityTypeApps = Object.entries(TYPES).map(
    ([activityKey, names]): ActivityType => ({
      activityKey,
      activityTypeName: say(locale, ...names),
      activityList: promotions
        .filter(({ type }) => type === activityKey)
        .map((promotion) => asMessage(promotion, locale)),
    }),
  );
  // Converts the promotions afresh, so a message here and its twin in a group are equal but
  // separate objects, and changing one leaves the other as it was.
  return { activityTypeApps, activityMessages: promotions.map((promotion) => asMessage(promotion, locale)) };
}
