import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { AboveLowerInset } from '@/common/components/LowerInset';
import { lazyView } from '@/core/lazyView';
import type { TabRoutes } from '@/core/navigation/openTab';
import type { MainRoutes } from '@/core/navigation/routes';
import { device } from '@/platform/device';
import { Layer } from '@/platform/topLayer';
import { MainTabBar } from './MainTabBar';
import { RightDrawer } from './RightDrawer';
import { tabScreens } from './tabScreens';
import { tabNames } from './tabs';

const Tab = createBottomTabNavigator<TabRoutes>();
const DrawerContent = lazyView(() => import('./drawer/DrawerContent'));
const menu = <DrawerContent />;

/** What the member sees after the start: the tabs, and the menu beside them. A tab lives once it was shown. */
export default function Shell() {
  const { params } = useRoute<RouteProp<MainRoutes, 'drawer'>>();
  const [isHome, setHome] = useState(true);
  return (
    // On Android a swipe from the edge means "back".
    <RightDrawer content={menu} canSwipe={device.platform === 'ios' && isHome}>
      <Tab.Navigator
        initialRouteName="home"
        backBehavior="none"
        screenOptions={{ headerShown: false, lazy: true }}
        screenLayout={({ children }) => <TabLayer>{children}</TabLayer>}
        screenListeners={{ state: ({ data }) => setHome(data.state.index === 0) }}
        tabBar={(props) => <MainTabBar {...props} />}
      >
        {tabNames.map((name) => (
          <Tab.Screen
            key={name}
            name={name}
            component={tabScreens[name]}
            // The lobby reads there how it was opened.
            initialParams={name === 'home' ? params : undefined}
          />
        ))}
      </Tab.Navigator>
    </RightDrawer>
  );
}

/** The tabs that were shown before lie below the one in front, drawn as ever. */
function TabLayer({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <Layer isCovered={!isFocused} style={{ flex: 1 }}>
      <AboveLowerInset>{children}</AboveLowerInset>
    </Layer>
  );
}
