import { t } from '@/core/i18n/i18n';
import { requestStorage } from '@/platform/permission';

/** Pages that offer to save a picture ask early; nobody has to wait for the answer. */
export function requestReadPermission(): Promise<boolean> {
  return requestStorage({
    title: t('view.local.common.getAuth.title'),
    message: t('view.local.common.getAuth.message'),
    button: t('view.local.common.confirm'),
  }).catch(() => false);
}
