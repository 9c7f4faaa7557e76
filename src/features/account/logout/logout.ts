import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { credentials } from '@/core/credentials';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { logoutFn } from '@/store/actions/sessionActions';
import { currentStore } from '@/store/currentStore';

/** Of the device's entries, what outlives every session beside what `credentials` keeps. */
const KEPT = [
  ...['lang', 'activity', 'userReadActivity', '_redPacketObj', 'sitesConfig', 'voiceChecked'],
  ...['showOneTimes', 'AnnounceShowOneTimes', 'AdShowOneTimes'],
  ...['gameList', 'matchList', 'mainIndex', 'carouse', 'announcement'],
  // Whose money may still be at a provider.
  'inGame',
];

/** And what else does, by the place at which the member signs out. */
const KEPT_FROM = {
  drawer: [],
  mine: ['guestUpgrade'],
  settings: [
    ...['showTransferOneTimes', 'hasTryIt', 'liveActivity', 'userReadLiveActivity'],
    ...['giftEffectChecked', 'rideEffectChecked'],
  ],
};

const step = createStep();

/**
 * Signs the member out at their wish and clears the device of them. Resolves to whether they are out; otherwise
 * they are still signed in, nothing is lost, and they have been told why. The caller then shows the sign-in page.
 */
export async function logout(place: keyof typeof KEPT_FROM): Promise<boolean> {
  void CacheTool.set('isOpenLogin', '1');
  if (!(await step(() => currentStore().dispatch(logoutFn())))) return false;
  AppToast.close(() => AppToast.success(t('view.container.account.logout.exitSuccess'), 1));
  await CacheTool.clearAll([...KEPT, ...KEPT_FROM[place], ...(await credentials.keysKeptAtLogout())]);
  await CacheTool.set('isOpenLogin', '1');
  return true;
}
