import type { ActivityMessage, LinkTarget } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { openLoginDialog } from '@/core/navigation/entrance';
import { navigation } from '@/core/navigation/navigation';
import { openSaving } from '@/core/navigation/openSaving';
import { openTab } from '@/core/navigation/openTab';
import { AppToast } from '@/core/overlay/AppToast';
import { openAddress } from '@/platform/openAddress';
import { currentStore } from '@/store/currentStore';
import { calculateImgSize } from './calculateImgSize';

/** The member has pressed: a picture that is still on its way doesn't hold them up. */
const PATIENCE = 300;

/** Goes where a banner or an advert of the lobby leads. */
export async function followLink(target: LinkTarget): Promise<void> {
  const { link_target: kind, link } = target;
  if (kind === 'activity') {
    await openPromotion(target);
    appEvents.emit('closeSignView');
  } else if (kind === 'deposit') {
    if (!currentStore().getState().user.isLogin) {
      openLoginDialog();
      return;
    }
    appEvents.emit('closeSignView');
    openSaving({ hasHeader: false });
  } else if (link && (await openAddress(link)) !== 'opened') {
    AppToast.error(t('view.local.home.loginPage.openFail'));
  }
}

async function openPromotion({ link_target_type: type = '', link_target_id: id = '' }: LinkTarget) {
  const searchId = String(id);
  const types = currentStore().getState().promotion.activityList;
  const promotion = types
    .find(({ activityKey }) => String(activityKey) === String(type))
    ?.activityList.find((entry) => String(entry.searchId) === searchId);
  if (searchId && promotion) {
    await CacheTool.set('promotionItem', { ...promotion, getStyle: await measureOf(promotion) });
    navigation.push('promotionDetails', { searchId: id, fromAD: true });
    return;
  }
  // A time of its own makes an open tab go there too.
  const randKey = Math.floor(Date.now() / 1000) * 1000;
  openTab('promotion', { activityKey: type, searchId: id, randKey, hasHeader: false });
}

/** The promotion's page takes its picture's height from here. */
function measureOf({ photo, horizontalPhoto }: ActivityMessage) {
  const picture = photo || horizontalPhoto;
  if (!picture) return undefined;
  const tooLate = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE));
  return Promise.race([calculateImgSize(picture), tooLate]);
}
