/*
 * Ties customer service to the user and tab state and to three calls from two groups of services.
 */
import { createContainer } from '@/containers/createContainer';

/** Customer service. */
export const ServiceContainer = createContainer({
  rebuild: 'never',
  pick: ({ user, tab }) => ({ user, tab }),
  services: ({ other, helpCenter }) => ({
    getCustomerService: () => other.getCustomerService(),
    getHelpDetail: helpCenter.getHelpDetail,
    getSecondType: helpCenter.getSecondType,
  }),
});
