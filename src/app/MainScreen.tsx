import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';
import { NotBuiltPage } from '@/common/components/NotBuiltPage';
import { ScreenErrorBoundary } from '@/containers/ScreenErrorBoundary';
import { openShell } from '@/core/navigation/openShell';
import type { MainRoutes } from '@/core/navigation/routes';
import { watchGames } from '@/features/games/enterGame/watchGames';
import { BelowLock } from '@/features/gesture/BelowLock';
import { startPushes } from '@/features/pushes/startPushes';
import { ignoreDrags } from '@/platform/drag';
import { lockPortrait } from '@/platform/orientation';
import { StatusBar, useStatusBar } from '@/platform/statusBar';
import { informInfoPackage } from './informInfoPackage';
import { mainScreens, notBuilt } from './mainScreens';
import { startInfoPackage } from './startInfoPackage';

const Stack = createNativeStackNavigator<MainRoutes>();
const screens = Object.entries(mainScreens) as [keyof MainRoutes, ComponentType][];

// Nobody comes or goes before there is a main stack.
startPushes();
informInfoPackage();
// And nothing to pull at.
ignoreDrags();

/** Registering with a social account is another page than the plain form, which may be open already. */
const socialAccount = ({ params }: { params: MainRoutes[keyof MainRoutes] }) =>
  (params as MainRoutes['register'])?.socialLoginData?.tpToken ?? '';

/** Everything a member uses once the app has started. */
export default function MainScreen() {
  const statusBar = useStatusBar();
  useEffect(lockPortrait, []);
  useEffect(watchGames, []);
  // Each start may have found another line.
  useEffect(() => startInfoPackage(), []);
  return (
    <BelowLock>
      <StatusBar barStyle="light-content" />
      <Stack.Navigator
        initialRouteName="drawer"
        screenOptions={{
          ...statusBar,
          headerShown: false,
          gestureEnabled: false,
          animation: 'slide_from_bottom',
        }}
        screenLayout={({ children }) => (
          <ScreenErrorBoundary onHome={openShell}>{children}</ScreenErrorBoundary>
        )}
      >
        {screens.map(([name, Screen]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={Screen}
            getId={name === 'register' ? socialAccount : undefined}
          />
        ))}
        {notBuilt.map((name) => (
          <Stack.Screen key={name} name={name} component={NotBuiltPage} />
        ))}
      </Stack.Navigator>
    </BelowLock>
  );
}
