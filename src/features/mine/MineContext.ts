/*
 * Hands the store that the member tab's container receives to the components below it, and makes
 * reading it outside the provider throw at once instead of yielding nothing.
 */
import type { ScreenProps } from '@/containers/createContainer';
import { createController } from '@/containers/createController';
import type { MineContainer } from '@/containers/MineContainer';

export type MineStore = ScreenProps<typeof MineContainer>['store'];

const [Context, useStore] = createController<MineStore>();

/** What the parts of the member's own tab share. */
export const MineContext = Context;

export function useMineController(): MineStore {
  const store = useStore();
  if (!store) throw new Error('only the member tab provides this');
  return store;
}
