import type { ComponentType } from 'react';
import { ListFailed } from '@/common/components/records/ListNotice';
import { lazyView } from '@/core/lazyView';
import type { TabRoutes } from '@/core/navigation/openTab';
import { HomePage } from '@/features/lobby/HomePage';

/** The way out of a tab whose code could not be fetched is to fetch it. */
const tab = (load: () => Promise<{ default: ComponentType }>) => lazyView(load, null, ListFailed);

/** The tabs' screens. All but the lobby, on which the member lands, load when they are first shown. */
export const tabScreens: Record<keyof TabRoutes, ComponentType> = {
  home: HomePage,
  info: tab(() => import('./info/InfoTabPage')),
  saving: tab(() => import('@/features/wallet/saving/SavingPage')),
  promotion: tab(() => import('@/features/promotions/tab/PromotionListPage')),
  customerService: tab(() => import('@/features/service/CustomerServicePage')),
  mine: tab(() => import('@/features/mine/MinePage')),
};
