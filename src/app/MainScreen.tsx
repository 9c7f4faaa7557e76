import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import type { MainRoutes } from '@/core/navigation/routes';
import { lockPortrait } from '@/platform/orientation';
import { mainRoutes } from './mainRoutes';
import { PlaceholderScreen } from './PlaceholderScreen';

const Stack = createNativeStackNavigator<MainRoutes>();

/** Everything a member uses once the app has started. */
export default function MainScreen() {
  useEffect(lockPortrait, []);
  return (
    <>
      <StatusBar barStyle="light-content" />
      <Stack.Navigator
        initialRouteName="drawer"
        screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_bottom' }}
      >
        {Object.values(mainRoutes)
          .flat()
          .map((name) => (
            <Stack.Screen key={name} name={name} component={PlaceholderScreen} />
          ))}
      </Stack.Navigator>
    </>
  );
}
