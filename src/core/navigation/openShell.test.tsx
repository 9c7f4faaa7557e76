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
  </Stack.Navigator>
);

it('leaves one lobby, a new one, whatever lay over the old', async () => {
  const routes = () => navigationRef.getRootState()?.routes[0]?.state?.routes ?? [];
  await render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="main" component={Main} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const old = routes()[0]?.key;
  await act(() => navigation.push('login'));
  expect(routes()).toHaveLength(2);
  await act(() => openShell({ shouldLogin: false }));
  expect(routes()).toMatchObject([{ name: 'drawer', params: { shouldLogin: false } }]);
  expect(routes()[0]?.key).not.toBe(old);
});
