import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyView } from '@/core/lazyView';
import { navigationRef } from '@/core/navigation/navigation';
import type { RootRoutes } from '@/core/navigation/routes';
import { useStatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';
import { LineDetectionPage } from './lineDetection/LineDetectionPage';

const Stack = createNativeStackNavigator<RootRoutes>();

/** The start-up screen opens it once all that it needs is here. */
const MainScreen = lazyView(() => import('./MainScreen'));
/** Few starts need it; `loadMain` has it at hand for whoever is inside when the site closes. */
const ErrorPage = lazyView(() => import('./ErrorPage'));

const theme = { ...DarkTheme, colors: { ...DarkTheme.colors, background: AppTheme.MAIN_BG_COLOR } };

export function RootNavigator() {
  const statusBar = useStatusBar();
  return (
    <NavigationContainer ref={navigationRef} theme={theme} documentTitle={{ enabled: false }}>
      <Stack.Navigator
        initialRouteName="lineDetection"
        screenOptions={{ ...statusBar, headerShown: false, gestureEnabled: false, animation: 'fade' }}
      >
        <Stack.Screen name="lineDetection" component={LineDetectionPage} />
        <Stack.Screen name="main" component={MainScreen} />
        <Stack.Screen name="error605" component={ErrorPage} />
        <Stack.Screen name="error607" component={ErrorPage} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
