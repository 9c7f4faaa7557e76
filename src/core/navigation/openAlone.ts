import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigation';
import type { Given, MainRoutes } from './routes';

/** Shows a page of the main stack afresh, with nothing left above or below it. */
export function openAlone<Name extends keyof MainRoutes>(
  name: Name,
  ...[params]: Given<MainRoutes[Name]>
): void {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const main = root?.routes[root.index];
  if (main?.name !== 'main') return;
  const fresh = CommonActions.reset({ index: 0, routes: [{ name, params }] });
  navigationRef.dispatch({ ...fresh, target: main.state?.key });
}
