import { HttpApiMap } from '@/api/HttpApiMap';
import type { UpdateInfo } from '@/api/origin';
import { siteConfig } from '@/core/siteConfig';
import { device } from '@/platform/device';
import { checkHotUpdate } from '@/platform/updates';
import { currentStore } from '@/store/currentStore';

/** What a build is to do about the site's newest one. */
export function updateDue({ versionCode, forceVersion }: UpdateInfo, build: number) {
  const newest = Number.parseInt(String(versionCode), 10);
  const oldest = Number.parseInt(String(forceVersion), 10);
  if (newest > build && oldest > build) return 'must';
  return newest > build && oldest <= build ? 'may' : 'scripts';
}

/** Offers a newer app where there is one, else lets newer scripts load for the next start. */
export async function checkForUpdate(): Promise<void> {
  if (device.platform === 'web') return;
  const { code, sid, recommendUserInputCode } = await siteConfig();
  // A build with a member's referral code in it has no successor in the store.
  if (!recommendUserInputCode) {
    const build = { code, type: device.platform, siteId: sid };
    const answer = await HttpApiMap.origin.getUpdate(build, { isBackground: true });
    if (!answer?.data) return;
    const due = updateDue(answer.data, Number.parseInt(device.buildNumber, 10));
    if (due !== 'scripts') {
      const { showOneBtnDialog, showTwoBtnDialog } = await import('@/common/components/update/updateDialogs');
      const show = due === 'must' ? showOneBtnDialog : showTwoBtnDialog;
      show(answer.data, currentStore().getState().config.siteUrl);
      return;
    }
  }
  await checkHotUpdate();
}
