import { createNavigationContainerRef } from '@react-navigation/native';
import { leadBack } from '@/platform/backButton';
import type { Given, MainRoutes, RootRoutes } from './routes';

/** The app's one way to move from code that is no screen. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

leadBack(() => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
});

function rootRoute() {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state?.routes[state.index];
}

export const navigation = {
  /**
   * Opens a route of the main stack; one that is open already is returned to, as it is unless told otherwise. While
   * the app still starts there is no main stack to open anything in.
   */
  push<Name extends keyof MainRoutes>(screen: Name, ...[params]: Given<MainRoutes[Name]>): void {
    if (rootRoute()?.name !== 'main') return;
    navigationRef.navigate('main', { screen, params, pop: true, merge: params === undefined });
  },
  /** The main stack's page in front, "drawer" for all tabs; nothing where the main stack itself isn't. */
  pageInFront(): { name: string; key?: string } | undefined {
    const main = rootRoute();
    return main?.name === 'main' ? main.state?.routes.at(main.state.index ?? -1) : undefined;
  },
  /** Whether one of the site's own error pages is in front. */
  hasErrorPage: (): boolean => /^error/.test(rootRoute()?.name ?? ''),
  /** The site's own error pages cover everything, the start-up screen too. */
  openErrorPage(name: 'error605' | 'error607'): void {
    if (navigationRef.isReady()) navigationRef.navigate(name);
  },
};
