import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigation';
import type { MainRoutes } from './routes';

/** Shows the lobby afresh, with nothing left above or below it. */
export function openShell(params?: MainRoutes['drawer']): void {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const main = root?.routes[root.index];
  if (main?.name !== 'main') return;
  const fresh = CommonActions.reset({ index: 0, routes: [{ name: 'drawer', params }] });
  navigationRef.dispatch({ ...fresh, target: main.state?.key });
}
