import type { ScreenProps } from '@/containers/createContainer';
import { createController } from '@/containers/createController';
import type { SecurityCenterContainer } from './securityContainers';

type SecurityCenterStore = ScreenProps<typeof SecurityCenterContainer>['store'];

const [Context, useStore] = createController<SecurityCenterStore>();

export const SecurityCenterContext = Context;

/**
 * The record of the centre's container, for the menu and the forms over it: they find the member of now there.
 * It doesn't reach what a form draws inside its full-screen modal; hand that on as props.
 */
export function useSecurityCenterController(): SecurityCenterStore {
  const store = useStore();
  if (!store) throw new Error('only the security centre provides this');
  return store;
}
