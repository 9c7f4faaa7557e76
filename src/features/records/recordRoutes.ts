import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of what the member bet and moved, each loaded when it is first opened. */
export const recordRoutes = {
  bettingRecordPage: () => import('./betting/BettingRecordPage'),
  transactionRecordPage: () => import('./transactions/TransactionRecordPage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
