import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { copyText } from '@/platform/clipboard';
import { shareText } from '@/platform/share';

/** Hands the member's link on. Apps refuse links without https: those are copied, as is what can't be shared here. */
export async function shareInvitation(url: string): Promise<void> {
  const text = `${t('view.local.home.promoteBar.content')}\n${url}`;
  if (!url.startsWith('http://') && (await shareText({ text, url })) === 'offered') return;
  if (await copyText(text)) AppToast.success(t('view.local.home.promoteBar.copyToast'));
  else AppToast.error(t('view.local.common.operatedFail'));
}
