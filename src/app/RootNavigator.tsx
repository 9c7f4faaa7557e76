import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense } from 'react';
import { navigationRef } from '@/core/navigation/navigation';
import type { RootRoutes } from '@/core/navigation/routes';
import { AppTheme } from '@/theme/AppTheme';
import { Error605, Error607 } from './ErrorPage';
import { LineDetectionPage } from './lineDetection/LineDetectionPage';

const Stack = createNativeStackNavigator<RootRoutes>();

// Everything behind the start-up screen loads while that one is up.
const loadMain = () => import('./MainScreen');
const MainScreen = lazy(loadMain);

const theme = { ...DarkTheme, colors: { ...DarkTheme.colors, background: AppTheme.MAIN_BG_COLOR } };

function Main() {
  return (
    <Suspense fallback={null}>
      <MainScreen />
    </Suspense>
  );
}

export function RootNavigator() {
  return (
    <NavigationContainer ref={navigationRef} theme={theme} documentTitle={{ enabled: false }}>
      <Stack.Navigator
        initialRouteName="lineDetection"
        screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'fade' }}
      >
        <Stack.Screen name="lineDetection" component={LineDetectionPage} />
        <Stack.Screen name="main" component={Main} />
        <Stack.Screen name="error605" component={Error605} />
        <Stack.Screen name="error607" component={Error607} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
