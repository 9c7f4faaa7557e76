/*
 * Keeps the tab bar's sizes and pictures as plain records, and joins the pictures with a sign-in
 * gradient that depends on the theme. The font and icon sizes stand apart from the height, and
 * neither record goes into what the function returns, so a caller that wants sizes has to take
 * them as well.
 */
import type { ThemeRecord } from '../Theme';

/**
 * `satisfies` checks the entries against `ThemeRecord` but leaves the constant its own narrower
 * type, so importers see exactly these two keys.
 */
export const commonCommonColors = { TABBAR_FONT_SIZE: 9, TABBAR_ICON_SIZE: 18 } satisfies ThemeRecord;
export const commonCommonSpecialColors = { TABBAR_HEIGHT: 50 } satisfies ThemeRecord;

/** The tab bar's own pictures; some operators bring others, and not for every tab. */
export const tabBarPictures = {
  TABBAR_SQUARE_ICON: require('@/images/tabBar/tab_bar_icon_square.webp'),
  TABBAR_SQUARE_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_square_active.webp'),
  TABBAR_HOME_ICON: require('@/images/tabBar/tab_bar_icon_home.webp'),
  TABBAR_HOME_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_home_active.webp'),
  TABBAR_GAME_ICON: require('@/images/tabBar/tab_bar_icon_game.webp'),
  TABBAR_GAME_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_game_active.webp'),
  TABBAR_DEPOSIT_ICON: require('@/images/tabBar/tab_bar_icon_cash.webp'),
  TABBAR_DEPOSIT_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_cash_active.webp'),
  TABBAR_PROMO_ICON: require('@/images/tabBar/tab_bar_icon_off.webp'),
  TABBAR_PROMO_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_off_active.webp'),
  TABBAR_SERVICE_ICON: require('@/images/tabBar/tab_bar_icon_contact.webp'),
  TABBAR_SERVICE_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_contact_active.webp'),
  TABBAR_MINE_ICON: require('@/images/tabBar/tab_bar_icon_my.webp'),
  TABBAR_MINE_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_my_active.webp'),
  TABBAR_TASK_ICON: require('@/images/tabBar/tab_bar_icon_task.webp'),
  TABBAR_TASK_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_task_active.webp'),
  TABBAR_SPREAD_ICON: require('@/images/tabBar/tab_bar_icon_spread.webp'),
  TABBAR_SPREAD_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_referral _active.webp'),
} satisfies ThemeRecord;

/** The tab bar's pictures and the sign-in entry, which starts in the theme's light colour. */
export function commonSpecialColors(theme: ThemeRecord): ThemeRecord {
  // `??` steps in only when `COLOR_0` is null or undefined. With `COLOR_0` at '#0890FC' the
  // gradient is ['#0890FC', '#FDEBCD'], without it ['#ffffff', '#FDEBCD']. Each call makes a new
  // object, but the picture values in it are shared.
  return { DAILY_SIGN_BG_COLOR: [theme.COLOR_0 ?? '#ffffff', '#FDEBCD'], ...tabBarPictures };
}
