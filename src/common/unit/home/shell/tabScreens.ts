import { type ComponentType, lazy } from 'react';
import { NotBuiltPage } from '@/common/components/NotBuiltPage';
import type { TabRoutes } from '@/core/navigation/openTab';
import { HomePage } from '../lobby/HomePage';

/** The tabs' screens. All but the lobby, on which the member lands, load when they are first shown. */
export const tabScreens: Record<keyof TabRoutes, ComponentType> = {
  home: HomePage,
  info: lazy(() => import('../info/InfoTabPage')),
  saving: NotBuiltPage,
  promotion: NotBuiltPage,
  customerService: lazy(() => import('../service/CustomerServicePage')),
  mine: NotBuiltPage,
};
