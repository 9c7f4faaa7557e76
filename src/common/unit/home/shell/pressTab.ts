import { Linking } from 'react-native';
import { HttpApiMap } from '@/api/HttpApiMap';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import type { TabRoutes } from '@/core/navigation/openTab';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import { currentStore } from '@/store/currentStore';
import { AppTheme } from '@/theme/AppTheme';

/** Does what a press on a tab brings about beside showing it; false keeps the member where they are. */
export async function pressTab(name: keyof TabRoutes): Promise<boolean> {
  void playMusic('normal');
  if (name === 'home') appEvents.emit('homePageClick');
  void CacheTool.set('routName', name);
  appEvents.emit('tabBarClick', { routeName: name });
  if (name === 'saving') {
    if (!currentStore().getState().user.isLogin) {
      appEvents.emit('homePageType', { type: 'openLogin' });
      return false;
    }
    appEvents.emit('savingtab', 0);
  }
  return name !== 'customerService' || AppTheme.ISOWNECUSTOMER || (await isServiceInside());
}

/** Some sites have their customer service on a page of its own, outside the app. */
async function isServiceInside(): Promise<boolean> {
  const { data } = (await HttpApiMap.other.getCustomerService()) ?? {};
  if (!data || data.isInlay) return Boolean(data);
  const address = data.customerAppUrl || data.customerUrl;
  if (address) await Linking.openURL(address).catch(() => undefined);
  else AppToast.error(t('view.local.common.unCustomer'), 1.5);
  return false;
}
