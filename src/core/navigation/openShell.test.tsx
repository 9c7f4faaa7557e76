/*
 * Runs `openShell` and `navigation.push` against a main stack nested in a root stack, the shape
 * both rely on, since they look for a root route named `main`. Each test starts from a newly
 * rendered container whose main stack holds only the drawer.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { navigation, navigationRef } from './navigation';
import { openShell } from './openShell';
import type { MainRoutes, RootRoutes } from './routes';

const Root = createNativeStackNavigator<RootRoutes>();
const Stack = createNativeStackNavigator<MainRoutes>();
const Empty = () => null;

const Main = () => (
  <Stack.Navigator>
    <Stack.Screen name="drawer" component={Empty} />
    <Stack.Screen name="login" component={Empty} />
    <Stack.Screen name="forgetGesture" component={Empty} />
  </Stack.Navigator>
);

/**
 * The nested stack's state hangs on the root's first route; as long as there is none, the list is
 * empty.
 */
const routes = () => navigationRef.getRootState()?.routes[0]?.state?.routes ?? [];

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="main" component={Main} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

it('leaves one lobby, a new one, whatever lay over the old', async () => {
  const old = routes()[0]?.key;
  await act(() => navigation.push('login'));
  expect(routes()).toHaveLength(2);
  await act(() => openShell({ shouldLogin: false }));
  expect(routes()).toMatchObject([{ name: 'drawer', params: { shouldLogin: false } }]);
  // The reset names no key, so the stack makes a new one; the old key would mean that the old
  // lobby had stayed.
  expect(routes()[0]?.key).not.toBe(old);
});

it('comes back to an open page as it was', async () => {
  await act(() => navigation.push('login', { isReturn: true }));
  await act(() => navigation.push('forgetGesture'));
  await act(() => navigation.push('login'));
  // A push without parameters merges, so `isReturn` survives, and `forgetGesture` above the
  // sign-in is popped.
  expect(routes().slice(1)).toMatchObject([{ name: 'login', params: { isReturn: true } }]);
});
