import type { ComponentType } from 'react';
import { lazyView } from '@/core/lazyView';
import type { MainRoutes } from '@/core/navigation/routes';
import { accountRoutes } from '@/features/account/accountRoutes';
import { gameRoutes } from '@/features/games/gameRoutes';
import { inboxRoutes } from '@/features/inbox/inboxRoutes';
import { mineRoutes } from '@/features/mine/mineRoutes';
import { promotionRoutes } from '@/features/promotions/promotionRoutes';
import { recordRoutes } from '@/features/records/recordRoutes';
import { referralRoutes } from '@/features/referral/referralRoutes';
import { securityRoutes } from '@/features/security/securityRoutes';
import { settingsRoutes } from '@/features/settings/settingsRoutes';
import Shell from '@/features/shell/Shell';
import { walletRoutes } from '@/features/wallet/walletRoutes';
import { InfoRoutes } from '@/sportsInfo/boundary';
import { ScreenFailed } from './ScreenFailed';

const loaders = {
  openLink: () => import('@/features/service/OpenLinkPage'),
  customerServicePage: () => import('@/features/service/CustomerServicePage'),
  ...accountRoutes,
  ...securityRoutes,
  ...gameRoutes,
  ...walletRoutes,
  ...promotionRoutes,
  ...referralRoutes,
  ...recordRoutes,
  ...inboxRoutes,
  ...mineRoutes,
  ...settingsRoutes,
  ...InfoRoutes,
} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;

/** The main stack's screens by route; each but the first, on which everyone lands, loads when it is first opened. */
export const mainScreens: Partial<Record<keyof MainRoutes, ComponentType>> = {
  drawer: Shell,
  ...Object.fromEntries(
    // What a screen reads of its route, the table of routes has checked where it was pushed.
    Object.entries(loaders).map(([name, load]) => [
      name,
      lazyView(load as () => Promise<{ default: ComponentType }>, null, ScreenFailed),
    ]),
  ),
};

/** Every route that no table above has, so that none is forgotten: it would open nothing. */
const withoutScreen: Record<Exclude<keyof MainRoutes, 'drawer' | keyof typeof loaders>, true> = {
  aiSport: true,
};

/** The routes whose screens are still to be built. */
export const notBuilt = Object.keys(withoutScreen) as (keyof typeof withoutScreen)[];
