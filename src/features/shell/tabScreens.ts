import type { ComponentType } from 'react';
import { lazyView } from '@/core/lazyView';
import type { TabRoutes } from '@/core/navigation/openTab';
import { HomePage } from '@/features/lobby/HomePage';

/** The tabs' screens. All but the lobby, on which the member lands, load when they are first shown. */
export const tabScreens: Record<keyof TabRoutes, ComponentType> = {
  home: HomePage,
  info: lazyView(() => import('./info/InfoTabPage')),
  saving: lazyView(() => import('@/features/wallet/saving/SavingPage')),
  promotion: lazyView(() => import('@/features/promotions/tab/PromotionListPage')),
  customerService: lazyView(() => import('@/features/service/CustomerServicePage')),
  mine: lazyView(() => import('@/features/mine/MinePage')),
};
