import { HttpApiMap } from '@/api/HttpApiMap';
import type { CustomerService } from '@/api/other';
import { openServicePage } from '@/common/tools/openCustomerService';
import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { appEvents } from '@/core/events';
import type { ApiEnvelope } from '@/core/http/types';
import { openLoginDialog } from '@/core/navigation/entrance';
import type { TabRoutes } from '@/core/navigation/openTab';
import { playMusic } from '@/core/sound/playSound';
import { currentStore } from '@/store/currentStore';
import { AppTheme } from '@/theme/AppTheme';

/**
 * Does what a press on a tab brings about beside showing it; false keeps the member where they are. `isLatest` tells
 * whether they have pressed no other tab since.
 */
export async function pressTab(name: keyof TabRoutes, isLatest: () => boolean): Promise<boolean> {
  void playMusic('normal');
  if (name === 'home') appEvents.emit('homePageClick');
  void CacheTool.set('routName', name);
  appEvents.emit('tabBarClick', { routeName: name });
  if (name === 'saving') {
    if (!currentStore().getState().user.isLogin) {
      openLoginDialog();
      return false;
    }
    appEvents.emit('savingtab', 0);
  }
  return name !== 'customerService' || AppTheme.ISOWNECUSTOMER || isServiceInside(isLatest);
}

/** Some sites have their customer service on a page of its own, outside the app. */
async function isServiceInside(isLatest: () => boolean): Promise<boolean> {
  // A browser lets a page open only right after the press: the lobby has asked the site in good time.
  const known = (await CacheTool.getData('customUrl')) as ApiEnvelope<CustomerService> | null;
  // Each press asks for itself: of two, the second is the one that counts.
  const answer = known ?? (await createStep()(() => HttpApiMap.other.getCustomerService(), { veil: false }));
  if (!answer || !isLatest()) return false;
  const { isInlay = false, ...links } = answer.data ?? {};
  if (!isInlay) await openServicePage(links);
  return isInlay;
}
