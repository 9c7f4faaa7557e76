import { appEvents } from '../events';
import { openTab, type SavingParams } from './openTab';

/** Opens the money tab on one of its pages. */
export function openSaving(params: SavingParams = {}): void {
  const { page = 0 } = params;
  // The tab stays mounted and reads its parameters once.
  appEvents.emit('savingtab', page);
  openTab('saving', { ...params, page });
}
