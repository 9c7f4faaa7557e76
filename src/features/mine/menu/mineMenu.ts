/*
 * Decides what the member's menu holds on a given site. A fixed table describes the entries;
 * `mineMenu` drops those whose condition fails, translates the labels and gives each one a
 * handler, either its own or one of the caller's `MenuDoings`. The language item isn't in the
 * table, as its label and icon come from the site's own list. The conditions read the config and
 * the current language when the menu is built, so it has to be built again after either changes.
 */
import type { ImageSourcePropType } from 'react-native';
import { i18n, t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { openSaving } from '@/core/navigation/openSaving';
import type { Given, MainRoutes } from '@/core/navigation/routes';
import { hyphened } from '@/store/offeredLanguages';
import type { SiteConfig } from '@/store/slices/config';
import type { MineMenuItem } from '../MineMenuItem';

/** What the menu does on the spot, without leading to another page. */
export type MenuDoings = Record<'preferentialRecord' | 'cleanCache' | 'lang', () => void>;

interface Entry {
  /**
   * A function, so that the text is looked up when the menu is built. A plain string would keep
   * the language that was set when the module loaded.
   */
  label: () => string;
  icon: ImageSourcePropType;
  /** Where it leads, if not to something of `MenuDoings`. */
  onClick?: () => void;
  /** Open to visitors. */
  forAll?: true;
  /**
   * Without it the entry is shown on every site.
   */
  isShown?: (site: SiteConfig) => boolean;
}

/**
 * Makes a press handler that pushes the route with these parameters. `Given` ties the parameters
 * to the route's name, so a wrong or missing one fails at type checking.
 */
const open =
  <Name extends keyof MainRoutes>(route: Name, ...params: Given<MainRoutes[Name]>) =>
  () =>
    navigation.push(route, ...params);

/**
 * The order of the keys is the order of the menu. The keys also become the items' keys, by which
 * `MineMenu` finds `cleanCache` for its size and `applyForPreferential` for its dot, so renaming
 * one here means renaming it there. An entry without `onClick` must have a key of `MenuDoings`.
 */
const entries = {
  moneyAccount: {
    label: () => t('view.local.minePage.moneyAccount'),
    icon: require('@/images/mine/icon_account.webp'),
    onClick: () => openSaving({ page: 1 }),
  },
  preferentialRecord: {
    label: () => t('view.local.minePage.preferentialRecord'),
    icon: require('@/images/mine/my_icon_offlist.webp'),
  },
  latestAnnouncement: {
    label: () => t('view.local.minePage.latestAnnouncement'),
    icon: require('@/images/mine/my_icon_newnotice.webp'),
    onClick: open('announcement'),
  },
  applyForPreferential: {
    label: () => t('view.local.minePage.applyForPreferential'),
    icon: require('@/images/mine/my_icon_save.webp'),
    onClick: open('applyDiscount'),
  },
  nationalPromotion: {
    label: () => t('view.local.minePage.nationalPromotion'),
    icon: require('@/images/mine/my_icon_spread.webp'),
    onClick: open('sharing'),
    isShown: ({ showPromote }) => showPromote,
  },
  friendsShare: {
    label: () => t('view.local.minePage.friendsShare'),
    icon: require('@/images/mine/my_icon_share.webp'),
    onClick: open('shareFriend'),
    // Gives way to `nationalPromotion`: a site with both `showPromote` and `showShare` gets only
    // that one.
    isShown: ({ showPromote, showShare }) => showShare && !showPromote,
  },
  vipRights: {
    label: () => t('view.local.minePage.vipRights'),
    icon: require('@/images/mine/my_icon_vip.webp'),
    onClick: open('vipPage'),
    isShown: ({ showVip }) => showVip,
  },
  myCollection: {
    label: () => t('view.local.minePage.myCollection'),
    icon: require('@/images/mine/my_icon_favourite.webp'),
    onClick: open('myCollection', { sections: 0 }),
  },
  recentlyPlayed: {
    label: () => t('view.local.minePage.recentlyPlayed'),
    icon: require('@/images/mine/my_icon_recent.webp'),
    onClick: open('myCollection', { sections: 1 }),
  },
  rebate: {
    label: () => t('view.local.minePage.rebate'),
    icon: require('@/images/mine/my_icon_rebate.webp'),
    onClick: open('Rebate'),
    isShown: ({ showRebate }) => showRebate,
  },
  memberOffer: {
    label: () => t('view.local.minePage.memberOffer'),
    icon: require('@/images/mine/my_icon_task.webp'),
    onClick: open('PromotionPage'),
    // Two running activities are enough: with types 3 and 6 on, this entry appears and neither of
    // theirs does. With 4 on and 3 off only one counts, and `roulette` is shown instead.
    isShown: (site) => activitiesOf(site).length > 1,
  },
  giftPackExchange: {
    label: () => t('view.local.promotion.giftPackExchange.giftPackExchange'),
    icon: require('@/images/mine/my_icon_exchange.webp'),
    onClick: open('GiftPackExchange'),
    isShown: (site) => isOnly(site, 3),
  },
  roulette: {
    label: () => t('view.local.promotion.roulette.roulette'),
    icon: require('@/images/mine/my_icon_roulette.webp'),
    onClick: open('Roulette'),
    isShown: (site) => isOnly(site, 4),
  },
  limitTime: {
    label: () => '限时任务',
    icon: require('@/images/mine/my_icon_limitTime.webp'),
    // Sites announce it before there is anything to open.
    onClick: () => undefined,
    isShown: (site) => isOnly(site, 5),
  },
  bindJackpotApply: {
    label: () => t('view.local.promotion.bindJackpotApply.bindJackpotApply'),
    icon: require('@/images/mine/my_icon_mobile.webp'),
    onClick: open('BindJackpotApply'),
    isShown: (site) => isOnly(site, 6),
  },
  task: {
    label: () => t('view.local.minePage.task.title'),
    icon: require('@/images/mine/my_icon_task.webp'),
    onClick: open('Task'),
    isShown: (site) => isOnly(site, 7),
  },
  helpCenter: {
    label: () => t('view.local.minePage.helpCenter'),
    icon: require('@/images/mine/my_icon_help.webp'),
    onClick: open('helpCenter'),
    forAll: true,
    // Sites write their help in Chinese only.
    isShown: () => i18n.language === 'zh-CN',
  },
  securityCenter: {
    label: () => t('view.local.minePage.securityCenter'),
    icon: require('@/images/mine/my_icon_safety.webp'),
    onClick: open('securityCenter'),
  },
  cleanCache: {
    label: () => t('view.local.minePage.cleanCache'),
    icon: require('@/images/mine/my_icon_cleancache.webp'),
    forAll: true,
  },
} satisfies Record<string, Entry>;

/**
 * Only a status of exactly `true` counts. The conditions above may use this constant before its
 * place in the module, since they run when a menu is built, after the module has loaded.
 */
const activitiesOf = ({ activityMenu }: SiteConfig) => activityMenu.filter(({ status }) => status === true);

/** One kind of activity has an entry of its own; several share the entry of member offers. */
function isOnly(site: SiteConfig, type: number): boolean {
  // The count comes first: a type that is on but not alone doesn't qualify, and neither does an
  // empty list. A single activity of a type without an entry, such as 99, adds nothing to the
  // menu.
  const activities = activitiesOf(site);
  return activities.length === 1 && activities[0]?.type === type;
}

/** The language in use, as the site's list has it. */
export const languageOf = ({ languages }: SiteConfig) =>
  languages.find(({ value }) => hyphened(value) === i18n.language);

/** What the menu holds on this site, in its order. */
export function mineMenu(site: SiteConfig, doings: MenuDoings): MineMenuItem[] {
  const shown = Object.entries<Entry>(entries).filter(([, { isShown }]) => isShown?.(site) ?? true);
  // The cast on `key` isn't checked, so an entry with neither `onClick` nor a key in `MenuDoings`
  // would end up with an undefined handler. That is why `limitTime` carries an empty one.
  const items = shown.map(([key, { label, icon, onClick, forAll = false }]) => ({
    key,
    label: label(),
    icon,
    needLogin: !forAll,
    onClick: onClick ?? doings[key as keyof MenuDoings],
  }));
  // A language that the site doesn't list gets no item, as there would be no label or icon to show
  // for it.
  const language = languageOf(site);
  if (!language) return items;
  const { label = '', icon = '' } = language;
  // Comes last and is open to visitors, who may change the language before signing in.
  return [...items, { key: 'lang', label, icon, needLogin: false, onClick: doings.lang }];
}
