import type { MainRoutes } from '@/core/navigation/routes';

/** The money's screens outside its tab, each loaded when it is first opened. */
export const walletRoutes = {
  depositDetail: () => import('./depositDetail/DepositDetailPage'),
  rechargeCenter: () => import('./depositDetail/RechargeCenterPage'),
  jumpWebview: () => import('./depositDetail/JumpWebviewPage'),
  audit: () => import('./audit/AuditPage'),
  depositPage: () => import('./deposit/DepositCenterPage'),
  funds: () => import('./funds/FundCenterPage'),
  liveSaving: () => import('./deposit/DepositCenterPage'),
  liveSavingPage: () => import('./deposit/DepositCenterPage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
