import { Linking } from 'react-native';
import type { CustomerService } from '@/api/other';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { openTab } from '@/core/navigation/openTab';
import { AppToast } from '@/core/overlay/AppToast';

/** Shows customer service in its tab. */
export function showServiceTab(): void {
  openTab('customerService');
}

/** Leads the member to customer service: inside the app where the site has it so, else to its link. */
export async function openCustomerService(
  ask: () => Promise<ApiEnvelope<CustomerService> | undefined>,
  showInside: () => void = showServiceTab,
): Promise<void> {
  const answer = await ask();
  if (answer?.code !== '0') return;
  const { customerAppUrl, customerUrl, isInlay } = answer.data ?? {};
  const address = customerAppUrl || customerUrl;
  const fail = () => AppToast.error(t('view.local.forgotPassword.customerLinkError'), 1.5);
  if (!address) fail();
  else if (isInlay) showInside();
  else await Linking.openURL(address).catch(fail);
}
