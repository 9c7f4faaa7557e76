import { createContext, useContext } from 'react';

/**
 * What a screen shares with the components inside it, and the hook by which they reach it. The screen that
 * provides the value makes the pair beside itself, so that it has the value's type:
 *
 *   export const [MineContext, useMineController] = createController<MineValue>();
 *
 * The hook gives null where no such screen is above.
 */
export function createController<Value>() {
  const Context = createContext<Value | null>(null);
  return [Context, () => useContext(Context)] as const;
}
