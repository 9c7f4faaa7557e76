import { appEvents } from '../events';
import { navigation } from './navigation';
import type { DrawerParams } from './routes';

/** What the money pages can be opened with, in their tab or as pages of their own. */
export interface SavingParams {
  /** 0 deposit, 1 funds, 2 withdrawal. */
  page?: 0 | 1 | 2;
  /** An arrow beside the titles leads back from there. */
  hasTabsReturn?: boolean;
  /** A header with the money pages' own title. */
  hasHeader?: boolean;
  /** The angle of the header's colours, in degrees. */
  angle?: number;
  isReturn?: boolean;
  isLocate?: boolean;
  isCustomVip?: boolean;
  /** Of a single money page: a header with `title`, and its way back. */
  isHeader?: boolean;
  title?: string;
  backButton?: boolean;
  hasReturn?: boolean;
  /** The diamonds of the live rooms have a wallet of their own. */
  wallet?: 'gameWallet' | 'liveWallet';
  isTabBar?: boolean;
  fromLiveActivity?: boolean;
  saving?: number;
}

/** The tabs at the bottom, in their order, and what each is opened with. */
export type TabRoutes = {
  home: DrawerParams | undefined;
  info: undefined;
  saving: SavingParams | undefined;
  promotion:
    | {
        hasHeader?: boolean;
        activityKey?: string;
        searchId?: number | string;
        randKey?: number;
        angle?: number;
        isLocate?: boolean;
      }
    | undefined;
  customerService: undefined;
  mine: undefined;
};

/** Shows a tab, whatever lies above the tabs now, and marks it in the bar. */
export function openTab<Name extends keyof TabRoutes>(screen: Name, params?: TabRoutes[Name]): void {
  appEvents.emit('appTabbar', screen);
  navigation.push('drawer', { screen, params });
}
