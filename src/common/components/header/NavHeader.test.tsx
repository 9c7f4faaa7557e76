/*
 * Presses the standard back button of NavHeader, once in a real stack of four pages and once alone
 * with a handler. The depth of the stack tells whether a tap went back, and fake timers step
 * through the second in which further taps are ignored.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigation';
import { NavHeader } from './NavHeader';

const Stack = createNativeStackNavigator<ParamListBase>();
const pages = ['first', 'second', 'third', 'fourth'];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const depth = () => navigationRef.getRootState()?.routes.length;
const pressBack = async () => {
  // Pages below the top one may still be drawn with their own headers; the last button belongs to
  // the page on top.
  const buttons = screen.getAllByRole('button');
  await fireEvent.press(buttons[buttons.length - 1] as (typeof buttons)[0]);
};
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

it('goes back once for taps within a second, whichever page they fall on', async () => {
  const routes = pages.map((name) => ({ name }));
  await render(
    <NavigationContainer ref={navigationRef} initialState={{ index: 3, routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        {pages.map((name) => (
          <Stack.Screen key={name} name={name} component={NavHeader} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await pressBack();
  expect(depth()).toBe(3);
  await wait(500);
  await pressBack();
  expect(depth()).toBe(3);
  // 500 + 501 ms is just past the 1000 counted from the first tap; the ignored tap in between
  // didn't start the second anew.
  await wait(501);
  await pressBack();
  expect(depth()).toBe(2);
});

it('leaves repeated taps to a handler of the page', async () => {
  const onGoBackFn = jest.fn();
  await render(<NavHeader onGoBackFn={onGoBackFn} />);
  await pressBack();
  await pressBack();
  expect(onGoBackFn).toHaveBeenCalledTimes(2);
});
