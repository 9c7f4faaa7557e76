import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ContainerProps, ScreenContainer } from '@/containers/createContainer';
import { runtime } from '@/core/runtime';
import { createReduxStore } from '@/store/createReduxStore';

/**
 * For tests: shows an empty screen in a container. `screen()` gives the props that it has now; `pass` is the
 * parent passing others.
 */
export async function mountContainer<Store, Redux, Action, Needs extends object>(
  container: ScreenContainer<Store, Redux, Action, Needs>,
  fromParent: Needs,
) {
  const state = createReduxStore();
  runtime.CurrentStore = state;
  const drawn: ContainerProps<Store, Redux, Action, object>[] = [];
  const Screen = container<object>((props) => {
    drawn.push(props);
    return null;
  });
  const show = (props: Needs) => (
    <Provider store={state}>
      <Screen {...props} />
    </Provider>
  );
  const { rerender } = await render(show(fromParent));
  const screen = () => drawn.at(-1) as ContainerProps<Store, Redux, Action, object>;
  return { state, drawn, screen, pass: (props: Needs) => rerender(show(props)) };
}
