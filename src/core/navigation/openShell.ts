import { openAlone } from './openAlone';
import type { MainRoutes } from './routes';

/** Shows the lobby afresh, with nothing left above or below it. */
export function openShell(params?: MainRoutes['drawer']): void {
  openAlone('drawer', params);
}
