import type { Texts } from './currencies.ts';

/** In yuan; each member can have one of each, and there are `count` for all members together. */
interface Gift {
  money: number;
  count: number;
}

export interface GiftPack extends Gift {
  id: number;
  name: Texts;
  /** What is in it, nobody knows before they have it. */
  isSurprise?: boolean;
}

export const giftPacks: GiftPack[] = [
  { id: 301, name: ['新会员见面礼', 'Welcome Gift'], money: 8, count: 1688 },
  { id: 302, name: ['周末加油礼包', 'Weekend Boost Pack'], money: 28, count: 1 },
  { id: 303, name: ['神秘惊喜礼包', 'Mystery Pack'], money: 18, count: 66, isSurprise: true },
];

/** By what members type. */
export const giftCodes: Record<string, Gift> = {
  WHALE88: { money: 88, count: 100 },
  OCEAN18: { money: 18, count: 1000 },
};

/** For binding a phone, or an account that money is paid out to. */
export const bindBonuses = {
  phone: { name: ['绑定手机 送 8 元', 'Phone: ¥8'] as Texts, money: 8 },
  bank: { name: ['绑定银行卡 送 18 元', 'Bank card: ¥18'] as Texts, money: 18 },
};
