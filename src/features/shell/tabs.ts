import { t } from '@/core/i18n/i18n';
import type { TabRoutes } from '@/core/navigation/openTab';
import { AppTheme } from '@/theme/AppTheme';
import type { Picture } from '@/theme/themeValues';

interface Tab {
  label: (showSquare: boolean) => string;
  /** Resting and selected. */
  icons: (showSquare: boolean) => [Picture | undefined, Picture | undefined];
}

const always = (resting?: Picture, selected?: Picture) => (): [Picture | undefined, Picture | undefined] => [
  resting,
  selected,
];

/** How the tabs look in the bar, in their order. Sites with a square call the lobby their game page. */
export const tabs: Record<keyof TabRoutes, Tab> = {
  home: {
    label: (showSquare) => t(showSquare ? 'view.local.home.gamePage' : 'view.local.home.homePage'),
    icons: (showSquare) =>
      showSquare
        ? [AppTheme.TABBAR_GAME_ICON, AppTheme.TABBAR_GAME_SELECTED_ICON]
        : [AppTheme.TABBAR_HOME_ICON, AppTheme.TABBAR_HOME_SELECTED_ICON],
  },
  info: {
    label: () => t('view.local.home.square'),
    icons: always(AppTheme.TABBAR_SQUARE_ICON, AppTheme.TABBAR_SQUARE_SELECTED_ICON),
  },
  saving: {
    label: () => t('view.local.home.deposit'),
    icons: always(AppTheme.TABBAR_DEPOSIT_ICON, AppTheme.TABBAR_DEPOSIT_SELECTED_ICON),
  },
  promotion: {
    label: () => t('view.local.home.preferential'),
    icons: always(AppTheme.TABBAR_PROMO_ICON, AppTheme.TABBAR_PROMO_SELECTED_ICON),
  },
  customerService: {
    label: () => t('view.local.home.service'),
    icons: always(AppTheme.TABBAR_SERVICE_ICON, AppTheme.TABBAR_SERVICE_SELECTED_ICON),
  },
  mine: {
    label: () => t('view.local.home.my'),
    icons: always(AppTheme.TABBAR_MINE_ICON, AppTheme.TABBAR_MINE_SELECTED_ICON),
  },
};

export const tabNames = Object.keys(tabs) as (keyof TabRoutes)[];
