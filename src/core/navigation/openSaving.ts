import { appEvents } from '../events';
import { navigation } from './navigation';

export interface SavingParams {
  /** 0 deposit, 1 funds, 2 withdrawal. */
  page?: 0 | 1 | 2;
  /** An arrow leads back from there. */
  hasTabsReturn?: boolean;
  [more: string]: unknown;
}

/** Opens the money tab on one of its pages. */
export function openSaving(params: SavingParams = {}): void {
  const { page = 0 } = params;
  // The tab stays mounted and reads its parameters once.
  appEvents.emit('savingtab', page);
  appEvents.emit('appTabbar', 'saving');
  const saving = { screen: 'saving', params: { ...params, page } };
  navigation.push('drawer', { screen: 'drawerRight', params: saving });
}
