import type { ComponentType } from 'react';
import { ListFailed } from '@/common/components/records/ListNotice';
import { lazyView } from '@/core/lazyView';
import type { TabRoutes } from '@/core/navigation/openTab';
import { HomePage } from '@/features/lobby/HomePage';

/** The way out of a tab whose code could not be fetched is to fetch it. */
const tab = (load: () => Promise<{ default: ComponentType }>) => lazyView(load, null, ListFailed);

const loadSaving = () => import('@/features/wallet/saving/SavingPage');
const loadMine = () => import('@/features/mine/MinePage');
const loadPromotions = () => import('@/features/promotions/tab/PromotionListPage');

/** Where most members go from the lobby, those who are in a hurry first. */
const next = [
  loadSaving,
  () => import('@/features/wallet/deposit/DepositCenterPage'),
  loadMine,
  loadPromotions,
];

/** Fetches their code while nothing else is to be done. What can't be had now is asked for again when it is opened. */
async function fetchNext(): Promise<void> {
  for (const load of next) {
    await new Promise((idle) => requestIdleCallback(idle));
    await load().catch(() => undefined);
  }
}

const Lobby = () => <HomePage onLoaded={fetchNext} />;

/** The tabs' screens. All but the lobby, on which the member lands, load when they are first shown, or shortly before. */
export const tabScreens: Record<keyof TabRoutes, ComponentType> = {
  home: Lobby,
  info: tab(() => import('./info/InfoTabPage')),
  saving: tab(loadSaving),
  promotion: tab(loadPromotions),
  customerService: tab(() => import('@/features/service/CustomerServicePage')),
  mine: tab(loadMine),
};
