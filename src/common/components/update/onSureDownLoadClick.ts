import { Linking } from 'react-native';
import type { UpdateInfo } from '@/api/origin';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import { AppToast } from '@/core/overlay/AppToast';
import { device } from '@/platform/device';
import { exitApp } from '@/platform/exitApp';

const EXIT_AFTER = 3000;

/** Android stops the clocks of an app that another one covers: late is when the member is back, who wants to stay. */
function makeWay(): void {
  const since = Date.now();
  setTimeout(() => {
    if (Date.now() - since < 2 * EXIT_AFTER) exitApp();
  }, EXIT_AFTER);
}

/** iOS installs from a manifest that lies beside the app's files. */
function manifestAddress({ appUrl = '', versionName = '' }: UpdateInfo): string {
  const { code = '' } = LMSiteInfo();
  const file = `${appUrl}${versionName}/${code}/app_${code}_${versionName}.plist`;
  return `itms-services://?action=download-manifest&url=https://${file}`;
}

/** Opens the place that has the new version, and makes way for it. */
export async function onSureDownLoadClick(update: UpdateInfo, siteUrl?: string): Promise<void> {
  const isIos = device.platform === 'ios';
  if (!isIos && !siteUrl) {
    AppToast.info(t('view.container.setting.notGetTheHomePageDomain'));
    return;
  }
  try {
    await Linking.openURL(isIos ? manifestAddress(update) : `http://${siteUrl}`);
    makeWay();
  } catch {
    AppToast.error(t('view.local.common.operatedFail'));
  }
}
