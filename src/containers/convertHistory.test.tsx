/*
 * Drives convertHistory inside a real native stack of three routes. All routes draw the same
 * Screen, which hands its history to the test, and the test pushes, reads the stack and goes back
 * through it.
 */
import { NavigationContainer, type ParamListBase, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { convertHistory } from './convertHistory';

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * Overwritten by each render of Screen, so it belongs to whichever route drew last.
 */
let history: ReturnType<typeof convertHistory> | undefined;

function Screen(props: {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}) {
  history = convertHistory(props);
  return null;
}

it('returns to a route that is open instead of opening it twice', async () => {
  const routes = () => history?.getState?.().routes.map(({ name, params }) => [name, params]);
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        {['home', 'inbox', 'detail'].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => history?.push?.('inbox', { tab: 1 }));
  await act(() => history?.push?.('detail'));
  await act(() => history?.push?.('inbox', { id: 5 }));
  // The third push pops detail and lands on the open inbox, merging { id: 5 } into { tab: 1 }: two
  // routes instead of four.
  expect(routes()).toEqual([
    ['home', undefined],
    ['inbox', { tab: 1, id: 5 }],
  ]);
  expect(history?.state.params).toEqual({ tab: 1, id: 5 });
  await act(() => history?.goBack?.());
  expect(routes()).toHaveLength(1);
});
