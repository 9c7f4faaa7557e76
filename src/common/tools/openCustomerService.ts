import { HttpApiMap } from '@/api/HttpApiMap';
import type { CustomerService } from '@/api/other';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { openTab } from '@/core/navigation/openTab';
import { LockToast, toastOn } from '@/core/overlay/AppToast';
import type { DialogLevel } from '@/core/overlay/overlayHost';
import { openOutside } from './openOutside';

const steps = { dialog: createStep(), lock: createStep(undefined, LockToast) };

/** Shows customer service in its tab. */
export function showServiceTab(): void {
  openTab('customerService');
}

/**
 * Leads the member to customer service: inside the app where the site has it so, else to its link. `level` is "lock" for
 * whoever is at the gesture lock.
 */
export async function openCustomerService(
  showInside: () => void = showServiceTab,
  level: DialogLevel = 'dialog',
): Promise<void> {
  const answer = await steps[level](() => HttpApiMap.other.getCustomerService(), { veil: false });
  if (!answer) return;
  const { isInlay, ...links } = answer.data ?? {};
  if (isInlay && (links.customerAppUrl || links.customerUrl)) showInside();
  else await openServicePage(links, level);
}

/** Opens customer service outside the app. */
export async function openServicePage(
  { customerAppUrl, customerUrl }: Partial<CustomerService>,
  level: DialogLevel = 'dialog',
): Promise<void> {
  const address = customerAppUrl || customerUrl;
  const failure = t('view.local.common.unCustomer');
  if (address)
    await openOutside(address, { content: t('view.local.customerService.customer'), failure, level });
  else toastOn(level).error(failure);
}
