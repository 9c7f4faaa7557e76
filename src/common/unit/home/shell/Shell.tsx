import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { lazy, Suspense, useCallback } from 'react';
import type { TabRoutes } from '@/core/navigation/openTab';
import { holdBackButton } from '@/platform/backButton';
import { MainTabBar } from './MainTabBar';
import { RightDrawer } from './RightDrawer';
import { tabNames, tabs } from './tabs';

const Tab = createBottomTabNavigator<TabRoutes>();
const DrawerContent = lazy(() => import('../drawer/DrawerContent'));

/** What the member sees after the start: the tabs, and the menu beside them. A tab lives once it was shown. */
export default function Shell() {
  // Back must neither change the tab nor leave the app by accident.
  useFocusEffect(useCallback(() => holdBackButton(() => undefined), []));
  const menu = (
    <Suspense fallback={null}>
      <DrawerContent />
    </Suspense>
  );
  return (
    <RightDrawer content={menu}>
      <Tab.Navigator
        initialRouteName="home"
        backBehavior="none"
        screenOptions={{ headerShown: false, lazy: true }}
        tabBar={(props) => <MainTabBar {...props} />}
        screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
      >
        {tabNames.map((name) => (
          <Tab.Screen key={name} name={name} component={tabs[name].screen} />
        ))}
      </Tab.Navigator>
    </RightDrawer>
  );
}
