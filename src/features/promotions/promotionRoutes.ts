/*
 * Maps route names to functions that import their page on demand, so listing a screen here loads
 * none of its code. The check against MainRoutes rejects unknown names and still keeps the exact
 * keys.
 */
import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of promotions and rewards, each loaded when it is first opened. */
export const promotionRoutes = {
  promotionActivity: () => import('./tab/PromotionListPage'),
  promotionDetails: () => import('./detail/PromotionDetailScreen'),
  applyDiscount: () => import('./apply/ApplyDiscountPage'),
  PromotionPage: () => import('./hub/MemberOfferHub'),
  vipPage: () => import('./vip/VipPage'),
  Rebate: () => import('./rebate/RebatePage'),
  RakeBackRecord: () => import('./rebate/RakeBackRecordPage'),
  // Task and task open the same page, as do the three pairs below. Route names are case-sensitive,
  // so both spellings need an entry; the member offers use Task but giftPackExchange.
  Task: () => import('./tasks/TaskPage'),
  task: () => import('./tasks/TaskPage'),
  GiftPackExchange: () => import('./gifts/GiftPackPage'),
  giftPackExchange: () => import('./gifts/GiftPackPage'),
  BindJackpotApply: () => import('./bindBonus/BindBonusPage'),
  bindJackpotApply: () => import('./bindBonus/BindBonusPage'),
  Roulette: () => import('./wheels/RoulettePage'),
  roulette: () => import('./wheels/RoulettePage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
