import { HttpApiMap } from '@/api/HttpApiMap';
import type { CustomerService } from '@/api/other';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { openTab } from '@/core/navigation/openTab';
import { AppToast } from '@/core/overlay/AppToast';
import { openOutside } from './openOutside';

const step = createStep();

/** Shows customer service in its tab. */
export function showServiceTab(): void {
  openTab('customerService');
}

/** Leads the member to customer service: inside the app where the site has it so, else to its link. */
export async function openCustomerService(showInside: () => void = showServiceTab): Promise<void> {
  const answer = await step(() => HttpApiMap.other.getCustomerService(), { veil: false });
  if (!answer) return;
  const { isInlay, ...links } = answer.data ?? {};
  if (isInlay && (links.customerAppUrl || links.customerUrl)) showInside();
  else await openServicePage(links);
}

/** Opens customer service outside the app. */
export async function openServicePage({
  customerAppUrl,
  customerUrl,
}: Partial<CustomerService>): Promise<void> {
  const address = customerAppUrl || customerUrl;
  const failure = t('view.local.common.unCustomer');
  if (address) await openOutside(address, { content: t('view.local.customerService.customer'), failure });
  else AppToast.error(failure);
}
