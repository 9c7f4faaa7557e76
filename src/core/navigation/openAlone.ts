import { CommonActions, type PartialRoute, type Route } from '@react-navigation/native';
import { navigationRef } from './navigation';
import type { MainRoutes } from './routes';

type Page = Pick<PartialRoute<Route<string>>, 'key' | 'name' | 'params'>;

/**
 * The gesture lock and what the member has opened from it. A sign-in page above them means that the session which
 * they guard has ended.
 */
function lockIn(pages: readonly Page[]): Page[] {
  const names = pages.map(({ name }) => name);
  const lock = names.lastIndexOf('confirmGesture');
  return lock > names.lastIndexOf('login')
    ? pages.slice(lock).map(({ key, name, params }) => ({ key, name, params }))
    : [];
}

/** Shows a page of the main stack afresh, with nothing left above or below it. Only the lobby comes under the lock. */
export function openAlone<Name extends keyof MainRoutes>(name: Name, params?: MainRoutes[Name]): void {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const main = root?.routes[root.index];
  if (main?.name !== 'main') return;
  const lock = name === 'drawer' ? lockIn(main.state?.routes ?? []) : [];
  const fresh = CommonActions.reset({ index: lock.length, routes: [{ name, params }, ...lock] });
  navigationRef.dispatch({ ...fresh, target: main.state?.key });
}
