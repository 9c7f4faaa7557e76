/*
 * Builds two sports pages as whole screens. Each gets a stack that opens on the page itself and
 * also knows every route of `InfoRoutes`, so that the page can navigate on.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { startInfoPackage } from '@/app/startInfoPackage';
import { lazyView } from '@/core/lazyView';
import { InfoRoutes, InfoTabs } from '@/sportsInfo/boundary';
import { SiteScreen } from './SiteScreen';

const Stack = createNativeStackNavigator();
/**
 * Kept outside the components: `SiteScreen` prepares anew whenever this function's identity
 * changes.
 */
const prepare = async () => startInfoPackage(true);
const routes = Object.entries(InfoRoutes).map(
  ([name, load]) => [name, lazyView(load as () => Promise<{ default: ComponentType }>)] as const,
);

/** A page of the sports tab that this app's tab doesn't show, with all that it leads to. */
function sportsTab(name: keyof typeof InfoTabs) {
  // Made outside the returned component; made within, it would be a new type at each render and
  // lose its state.
  const Page = lazyView(InfoTabs[name]);
  return () => (
    <SiteScreen prepare={prepare}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name={name} component={Page} />
        {routes.map(([route, Screen]) => (
          <Stack.Screen key={route} name={route} component={Screen} />
        ))}
      </Stack.Navigator>
    </SiteScreen>
  );
}

export const News = sportsTab('Information');
export const Anchors = sportsTab('AnchorPage');
