import { Linking } from 'react-native';
import type { CustomerService } from '@/api/other';
import { appEvents } from '@/core/events';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';

/** Shows customer service in its tab. `highlight` moves the mark of the tab bar along. */
export function showServiceTab(highlight = true): void {
  if (highlight) appEvents.emit('appTabbar', 'customerService');
  navigation.push('drawer', { screen: 'drawerRight', params: { screen: 'customerService' } });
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
