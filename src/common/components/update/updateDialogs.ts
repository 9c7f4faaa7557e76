import type { UpdateInfo } from '@/api/origin';
import { t } from '@/core/i18n/i18n';
import { onSureDownLoadClick } from './onSureDownLoadClick';
import { updateDialog } from './updateDialog';

const offer = (buttonType: 'one' | 'two') => (update: UpdateInfo, siteUrl?: string) =>
  updateDialog({
    content: t('view.container.setting.updateInfo')(update.appName ?? '', update.memo ?? ''),
    versionName: update.versionName,
    buttonType,
    onDownLoadClick: () => void onSureDownLoadClick(update, siteUrl),
  });

let takeForced = () => {};
/** For an update that the member can't do without: it stays, and every new check takes the place of the last one. */
export function showOneBtnDialog(update: UpdateInfo, siteUrl?: string): () => void {
  takeForced();
  takeForced = offer('one')(update, siteUrl);
  return takeForced;
}
/** For one that can wait. */
export const showTwoBtnDialog = offer('two');
