import { appEvents } from '../events';
import { navigation } from './navigation';

export interface SavingParams {
  /** 0 deposit, 1 funds, 2 withdrawal. */
  page?: 0 | 1 | 2;
  /** An arrow leads back from there. */
  hasTabsReturn?: boolean;
  [more: string]: unknown;
}

/** The tabs at the bottom, in their order, and what each is opened with. */
export type TabRoutes = {
  home: undefined;
  info: undefined;
  saving: SavingParams | undefined;
  promotion:
    | { hasHeader?: boolean; activityKey?: string; searchId?: number | string; randKey?: number }
    | undefined;
  customerService: undefined;
  mine: undefined;
};

/** Shows a tab, whatever lies above the tabs now, and marks it in the bar. */
export function openTab<Name extends keyof TabRoutes>(screen: Name, params?: TabRoutes[Name]): void {
  appEvents.emit('appTabbar', screen);
  navigation.push('drawer', { screen, params });
}
