/*
 * Drives `convertHistory` in a real native stack of four screens that draw nothing. Rendering a
 * screen leaves its history in the shared `history`, through which the first test moves inside
 * `act`, while `routes` reads the outcome from the container's root state. The second test uses a
 * history that belongs to no screen.
 */
import { NavigationContainer, type ParamListBase, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigation';
import { convertHistory, type History } from './convertHistory';

const Stack = createNativeStackNavigator<ParamListBase>();

let history: History;

function Screen(props: {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}) {
  history = convertHistory(props);
  return null;
}

const routes = () => navigationRef.getRootState()?.routes.map(({ name, params }) => [name, params]);

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['drawer', 'openLink', 'inbox', 'login'].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

it('returns to a route that is open instead of opening it twice', async () => {
  await act(() => history.push('login', { isReturn: true }));
  await act(() => history.push('inbox'));
  await act(() => history.push('login'));
  // The last push has no parameters of its own: merging keeps `isReturn`, and the inbox above is
  // popped, which leaves two routes instead of four.
  expect(routes()).toEqual([
    ['drawer', undefined],
    ['login', { isReturn: true }],
  ]);
  await act(() => history.goBack());
  expect(routes()).toHaveLength(1);
});

it('moves the screen in front for a dialog that belongs to none', async () => {
  const ofDialog = convertHistory({});
  await act(() => ofDialog.push('inbox'));
  // Without a `navigation` the action goes through `navigationRef`, so the inbox in front gives
  // way: two routes, not three.
  await act(() => ofDialog.replace('openLink', { url: 'a' }));
  expect(routes()).toEqual([
    ['drawer', undefined],
    ['openLink', { url: 'a' }],
  ]);
  await act(() => ofDialog.goBack());
  expect(routes()).toHaveLength(1);
});
