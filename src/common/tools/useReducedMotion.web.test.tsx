import { act, renderHook } from '@testing-library/react-native';

it('follows the wish for less movement, and leaves no listener behind', async () => {
  const listeners = new Set<() => void>();
  const wish = {
    matches: false,
    addEventListener: (_type: string, run: () => void) => listeners.add(run),
    removeEventListener: (_type: string, run: () => void) => listeners.delete(run),
  };
  // Has to come before the require below: the module calls matchMedia while it loads.
  Object.assign(globalThis, { matchMedia: () => wish });
  const { useReducedMotion } = require('./useReducedMotion.web') as typeof import('./useReducedMotion.web');
  const first = await renderHook(useReducedMotion);
  const second = await renderHook(useReducedMotion);
  await first.unmount();
  wish.matches = true;
  await act(async () => {
    // Only the second hook's listener is left here, so this shows that the first one took away
    // just its own.
    for (const run of listeners) run();
  });
  expect(second.result.current).toBe(true);
  await second.unmount();
  expect(listeners.size).toBe(0);
});
