/*
 * Checks that the wallet's web page frees the screen's orientation while it has the focus and
 * locks it again on leaving. A real native stack is used, since the page relies on focus events,
 * and the orientation library is replaced by a list of calls.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { MainRoutes } from '@/core/navigation/routes';
import JumpWebviewPage from './JumpWebviewPage';

/**
 * Jest lets a mock's factory use outer variables only if their names begin with `mock`.
 */
const mockTurns: string[] = [];
jest.mock('expo-screen-orientation', () => ({
  OrientationLock: { PORTRAIT_UP: 'upright' },
  lockAsync: async (way: string) => mockTurns.push(way),
  unlockAsync: async () => mockTurns.push('any way'),
}));

const Stack = createNativeStackNavigator<MainRoutes>();
const pages = createNavigationContainerRef<MainRoutes>();

it('turns with the phone, and leaves all other pages upright', async () => {
  await render(
    <NavigationContainer ref={pages}>
      <Stack.Navigator>
        <Stack.Screen name="drawer">{() => null}</Stack.Screen>
        <Stack.Screen name="jumpWebview" component={JumpWebviewPage} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => pages.navigate('jumpWebview', { link: 'https://wallet.example/' }));
  expect(mockTurns.at(-1)).toBe('any way');
  // Going back takes the focus away, which runs the clean-up of the page's focus effect.
  await act(() => pages.goBack());
  expect(mockTurns.at(-1)).toBe('upright');
});
