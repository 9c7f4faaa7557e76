/*
 * Checks the branch of `GameView` that uses a native view: on Android, a reload through the handle
 * and the unmount each send one order.
 */
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { GameView } from './GameView';
import type { PageHandle } from './types';

/**
 * Jest lifts mock factories above the imports; outer variables they use need names that begin with
 * `mock`.
 */
const mockOrders: string[] = [];

jest.mock('react-native', () => {
  const native = jest.requireActual('react-native');
  const sendUiMessage = (_view: unknown, order: string) => mockOrders.push(order);
  // `GameView` looks for the native view while it loads, so these have to be in place by then.
  return Object.defineProperties(Object.create(native), {
    Platform: { value: { OS: 'android' } },
    UIManager: { value: { hasViewManagerConfig: (name: string) => name === 'RNWKGameView' } },
    requireNativeComponent: { value: (name: string) => name },
    codegenNativeCommands: { value: () => ({ sendUiMessage }) },
  });
});

it("gives the shell's view its orders in the words it knows", async () => {
  const view = createRef<PageHandle>();
  await render(<GameView ref={view} url="https://game.example/" onProgress={jest.fn()} />);
  expect(screen.root?.children).toMatchObject([{ type: 'RNWKGameView' }]);
  view.current?.reload();
  await screen.unmount();
  expect(mockOrders).toEqual(['reload', 'realese']);
});
