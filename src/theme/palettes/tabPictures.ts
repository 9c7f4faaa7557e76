/**
 * Pairs a plain and a selected picture for the tabs of the tab bar, ready to be spread into a
 * palette. The paths are literals because the React Native bundler resolves `require` while it
 * builds and can't follow a computed path.
 */
export const homeTab = {
  TABBAR_HOME_ICON: require('@/images/tabBar/tab_bar_icon_home.webp'),
  TABBAR_HOME_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_home_active.webp'),
};

/**
 * Not part of `usualTabs`, so a palette that shows this tab has to spread it as well.
 */
export const gameTab = {
  TABBAR_GAME_ICON: require('@/images/tabBar/tab_bar_icon_game.webp'),
  TABBAR_GAME_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_game_active.webp'),
};

export const depositTab = {
  TABBAR_DEPOSIT_ICON: require('@/images/tabBar/tab_bar_icon_cash.webp'),
  TABBAR_DEPOSIT_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_cash_active.webp'),
};

export const promoTab = {
  TABBAR_PROMO_ICON: require('@/images/tabBar/tab_bar_icon_off.webp'),
  TABBAR_PROMO_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_off_active.webp'),
};

export const serviceTab = {
  TABBAR_SERVICE_ICON: require('@/images/tabBar/tab_bar_icon_contact.webp'),
  TABBAR_SERVICE_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_contact_active.webp'),
};

export const mineTab = {
  TABBAR_MINE_ICON: require('@/images/tabBar/tab_bar_icon_my.webp'),
  TABBAR_MINE_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_my_active.webp'),
};

/**
 * No key occurs in two of these records, so their order is free. `reversedTabs` has no deposit
 * pictures; spread it after `usualTabs`, or the usual pictures overwrite the swapped ones.
 */
export const usualTabs = { ...homeTab, ...depositTab, ...promoTab, ...serviceTab, ...mineTab };

/** Some operators want the plain picture on the chosen tab and the bright one on the others. */
export const reversedTabs = {
  TABBAR_HOME_ICON: homeTab.TABBAR_HOME_SELECTED_ICON,
  TABBAR_HOME_SELECTED_ICON: homeTab.TABBAR_HOME_ICON,
  TABBAR_PROMO_ICON: promoTab.TABBAR_PROMO_SELECTED_ICON,
  TABBAR_PROMO_SELECTED_ICON: promoTab.TABBAR_PROMO_ICON,
  TABBAR_SERVICE_ICON: serviceTab.TABBAR_SERVICE_SELECTED_ICON,
  TABBAR_SERVICE_SELECTED_ICON: serviceTab.TABBAR_SERVICE_ICON,
  TABBAR_MINE_ICON: mineTab.TABBAR_MINE_SELECTED_ICON,
  TABBAR_MINE_SELECTED_ICON: mineTab.TABBAR_MINE_ICON,
};
