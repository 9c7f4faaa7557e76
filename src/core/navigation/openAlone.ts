import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigation';
import type { Given, MainRoutes } from './routes';

type Page = { [Name in keyof MainRoutes]: { name: Name; params?: MainRoutes[Name] } }[keyof MainRoutes];

/**
 * Has the main stack hold these pages, all of them new, the last one in front. One of the site's error pages may lie over
 * it, and whoever goes back from there comes to them.
 */
export function openAfresh(...routes: Page[]): void {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const main = root?.routes.find(({ name }) => name === 'main');
  if (!main) return;
  const fresh = CommonActions.reset({ index: routes.length - 1, routes });
  navigationRef.dispatch({ ...fresh, target: main.state?.key });
}

/** Shows a page of the main stack afresh, with nothing left above or below it. */
export function openAlone<Name extends keyof MainRoutes>(
  name: Name,
  ...[params]: Given<MainRoutes[Name]>
): void {
  openAfresh({ name, params } as Page);
}
