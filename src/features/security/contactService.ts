import { HttpApiMap } from '@/api/HttpApiMap';
import { openServicePage, showServiceTab } from '@/common/tools/openCustomerService';
import { createStep } from '@/core/createStep';

const step = createStep();

/** Leads from a form to customer service; where that is a page of the app, the form goes. */
export async function contactService(closeForm: () => void): Promise<void> {
  const answer = await step(() => HttpApiMap.other.getCustomerService(), {
    accepts: () => true,
    veil: false,
  });
  if (!answer) return;
  const { isInlay, ...links } = answer.data ?? {};
  if (!isInlay) {
    await openServicePage(links);
    return;
  }
  closeForm();
  showServiceTab();
}
