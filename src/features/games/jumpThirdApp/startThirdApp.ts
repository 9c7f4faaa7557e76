import type { ThirdAppInfo } from '@/api/gameTypes';
import { CacheTool } from '@/core/cache/CacheTool';
import { showInBrowser } from '@/features/games/launch/showInBrowser';
import { thirdApps } from '@/platform/thirdApp';
import { currentStore } from '@/store/currentStore';
import { deepLink } from './deepLink';

/**
 * Goes on in a provider's app, and tells whether it did; a member who doesn't have it yet is led to where it can be
 * had.
 */
export async function startThirdApp(app: ThirdAppInfo): Promise<boolean> {
  const userToken = await CacheTool.getData('userToken');
  const { username } = currentStore().getState().user;
  if (await thirdApps.open(deepLink(app, { username, userToken }))) return true;
  const download = thirdApps.system === 'ios' ? app.iosDownloadItms : app.androidDownload;
  if (download) await showInBrowser(download);
  return false;
}
