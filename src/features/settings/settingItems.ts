/*
 * Two tables describe the rows of the settings, and `shownItems` turns either of them into names
 * with finished labels. It asks the row's `isShown` about the scene, drops the rows that refuse,
 * and only then calls `label`. The keys of the tables are also the types `SwitchName` and
 * `PageName`, so a new row widens the type for whoever handles rows by name.
 */
import { credentials } from '@/core/credentials';
import { t } from '@/core/i18n/i18n';
import { siteHas } from '@/core/line/siteTraits';
import type { SiteConfig } from '@/store/slices/config';
import type { UserRecord } from '@/store/slices/user';
import { operatorHas } from '@/theme/operatorTraits';

/** What decides over the rows. */
export interface SettingScene {
  user: Pick<UserRecord, 'isLogin' | 'guestPlayer'>;
  config: Pick<SiteConfig, 'showAbout'>;
}

interface SettingItem {
  /**
   * A function, since the tables are built once on loading: the text is looked up when the rows
   * are asked for.
   */
  label: () => string;
  /**
   * A row without it shows: `undefined ?? true` is true, while an answer of `false` stays false.
   */
  isShown?: (scene: SettingScene) => boolean;
}

/**
 * Read once on loading, unlike `siteHas('silence')`, which is asked anew for each list.
 */
const hasOwnAbout = operatorHas('ownAboutPage');
const hasLiveRooms = operatorHas('liveRooms');

/** The rows with a switch. */
export const switchItems = {
  voice: {
    label: () => t('view.local.settingPage.voice'),
    isShown: () => !siteHas('silence'),
  },
  gesture: {
    label: () => t('view.local.settingPage.knocks'),
    // A guest player can have `isLogin` set too, so the second flag has to be checked as well.
    isShown: ({ user }) => credentials.canKeepSecrets && user.isLogin && !user.guestPlayer,
  },
  giftEffect: { label: () => '礼物特效', isShown: ({ user }) => user.isLogin && hasLiveRooms },
  rideEffect: { label: () => '座驾特效', isShown: ({ user }) => user.isLogin && hasLiveRooms },
} satisfies Record<string, SettingItem>;

/** The rows that lead on. */
export const pageItems = {
  about: {
    label: () =>
      hasOwnAbout ? t('view.local.settingPage.durnavoAboutUs') : t('view.local.settingPage.aboutUs'),
    isShown: ({ config }) => config.showAbout || hasOwnAbout,
  },
  terms: { label: () => t('view.local.settingPage.registrationTerms') },
  version: { label: () => t('view.local.settingPage.checkVersion') },
  device: { label: () => t('view.local.customerService.deviceInformation') },
} satisfies Record<string, SettingItem>;

export type SwitchName = keyof typeof switchItems;
export type PageName = keyof typeof pageItems;

/** The rows of a table that show, with their labels. */
export const shownItems = <Name extends string>(table: Record<Name, SettingItem>, scene: SettingScene) =>
  (Object.entries(table) as [Name, SettingItem][])
    .filter(([, { isShown }]) => isShown?.(scene) ?? true)
    .map(([name, { label }]) => ({ name, label: label() }));
