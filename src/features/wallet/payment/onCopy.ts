import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { copyText } from '@/platform/clipboard';

/** Copies what the member has to type elsewhere, and says whether it worked: nobody should pay to an old address. */
export async function onCopy(text: string): Promise<void> {
  if (await copyText(text)) AppToast.success(t('view.local.deposit.deposit.depositDetail.copySuccess'));
  else AppToast.error(t('view.local.deposit.deposit.depositDetail.copyFailure'));
}
