/*
 * Gives each tab its label and its pair of pictures, both as functions, so that language and theme
 * are read when the bar asks. Just the home tab heeds showSquare.
 */
import { t } from '@/core/i18n/i18n';
import type { TabRoutes } from '@/core/navigation/openTab';
import { AppTheme } from '@/theme/AppTheme';
import { tabBarPictures } from '@/theme/engine/tabBarDefaults';
import type { Picture } from '@/theme/themeValues';

interface Tab {
  label: (showSquare: boolean) => string;
  /** Resting and selected. */
  icons: (showSquare: boolean) => [Picture, Picture];
}

type PictureKey = keyof typeof tabBarPictures;
/**
 * Takes the tabs' names out of the picture keys: TABBAR_HOME_SELECTED_ICON yields HOME, while
 * TABBAR_HOME_ICON yields never and drops out of the union.
 */
type TabName = {
  [Key in PictureKey]: Key extends `TABBAR_${infer Name}_SELECTED_ICON` ? Name : never;
}[PictureKey];

/**
 * The theme's own picture wins; the default steps in where it is null or undefined.
 */
const picture = (key: PictureKey): Picture => AppTheme[key] ?? tabBarPictures[key];
const pictures = (tab: TabName) => (): [Picture, Picture] => [
  picture(`TABBAR_${tab}_ICON`),
  picture(`TABBAR_${tab}_SELECTED_ICON`),
];

/** How the tabs look in the bar, in their order. Sites with a square call the lobby their game page. */
export const tabs: Record<keyof TabRoutes, Tab> = {
  home: {
    label: (showSquare) => t(showSquare ? 'view.local.home.gamePage' : 'view.local.home.homePage'),
    icons: (showSquare) => pictures(showSquare ? 'GAME' : 'HOME')(),
  },
  info: {
    label: () => t('view.local.home.square'),
    icons: pictures('SQUARE'),
  },
  saving: {
    label: () => t('view.local.home.deposit'),
    icons: pictures('DEPOSIT'),
  },
  promotion: {
    label: () => t('view.local.home.preferential'),
    icons: pictures('PROMO'),
  },
  customerService: {
    label: () => t('view.local.home.service'),
    icons: pictures('SERVICE'),
  },
  mine: {
    label: () => t('view.local.home.my'),
    icons: pictures('MINE'),
  },
};

/**
 * Object.keys keeps the order in which the entries are written, so moving one above moves its tab.
 */
export const tabNames = Object.keys(tabs) as (keyof TabRoutes)[];
