import type { ActivityMessage, ActivityType } from '../../src/api/types.ts';
import { picture } from './files.ts';
import { say } from './say.ts';

interface Promotion {
  searchId: string;
  type: string;
  name: string;
  english: string;
  /** What kind of offer it is. */
  code: string;
  /** Its banner. */
  art: string;
}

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
];

/** The banner for a language: the lettering on it is part of the drawing. */
export const bannerPicture = (art: string, locale?: string): string =>
  picture(`banner/${art}${say(locale, '', '.en')}`);

const SINCE = Date.UTC(2026, 8, 1);

function asMessage({ searchId, name, english, code, art }: Promotion, locale?: string): ActivityMessage {
  return {
    searchId,
    updateTime: SINCE,
    name: say(locale, name, english),
    code,
    activityCode: code,
    status: 'processing',
    photo: bannerPicture(art, locale),
    horizontalPhoto: bannerPicture(art, locale),
  };
}

/** All promotions, and the same by kind. */
export function promotionTypes(locale?: string) {
  const activityTypeApps = Object.entries(TYPES).map(
    ([activityKey, names]): ActivityType => ({
      activityKey,
      activityTypeName: say(locale, ...names),
      activityList: promotions
        .filter(({ type }) => type === activityKey)
        .map((promotion) => asMessage(promotion, locale)),
    }),
  );
  return { activityTypeApps, activityMessages: promotions.map((promotion) => asMessage(promotion, locale)) };
}
