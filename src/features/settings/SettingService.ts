import { HttpApiMap } from '@/api/HttpApiMap';
import { showOneBtnDialog, showTwoBtnDialog } from '@/common/components/update/updateDialogs';
import { createStep } from '@/core/createStep';
import { latestWins } from '@/core/latestWins';
import { siteConfig } from '@/core/siteConfig';
import { updateDue } from '@/features/lobby/checkForUpdate';
import { device } from '@/platform/device';
import { currentStore } from '@/store/currentStore';

const step = createStep();
const question = latestWins();

interface Check {
  /** The member has pressed for it, and is to learn why nothing comes of it. */
  isAsked: boolean;
  /** The settings still show: only there is an update offered. */
  isShowing: () => boolean;
}

/** Offers a newer app where there is one. Resolves to that version's name. */
export async function onCheckVersion({ isAsked, isShowing }: Check): Promise<string | undefined> {
  const { code, sid, recommendUserInputCode } = await siteConfig();
  const { platform } = device;
  // A browser always has the newest; a build with a member's referral code in it has no successor in the store.
  if (platform === 'web' || recommendUserInputCode) return undefined;
  let isLatest = () => true;
  const ask = () => {
    isLatest = question();
    return HttpApiMap.origin.getUpdate({ code, type: platform, siteId: sid, buildType: 'sport' });
  };
  const update = (await (isAsked ? step(ask) : ask()))?.data;
  const due = update && updateDue(update, Number.parseInt(device.buildNumber, 10));
  if (!due || due === 'scripts') return undefined;
  // Of the check that the page began with and the member's own, one offers it.
  if (isLatest() && isShowing()) {
    const show = due === 'must' ? showOneBtnDialog : showTwoBtnDialog;
    show(update, currentStore().getState().config.siteUrl);
  }
  return update.appName || update.versionName;
}
