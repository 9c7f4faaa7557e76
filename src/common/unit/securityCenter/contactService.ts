import { Linking } from 'react-native';
import { HttpApiMap } from '@/api/HttpApiMap';
import { showServiceTab } from '@/common/tools/openCustomerService';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';

/** Leads from a form to customer service; where that is a page of the app, the form goes. */
export async function contactService(closeForm: () => void): Promise<void> {
  const answer = await HttpApiMap.other.getCustomerService();
  if (!answer) return;
  const { isInlay, customerAppUrl, customerUrl } = answer.data ?? {};
  const address = customerAppUrl || customerUrl;
  const fail = () =>
    AppToast.error(t('view.local.deposit.depositCenterDetailContainer.netAnomalyOrNotServiceLink'), 1.5);
  if (isInlay) {
    closeForm();
    showServiceTab();
  } else if (address) await Linking.openURL(address).catch(fail);
  else fail();
}
