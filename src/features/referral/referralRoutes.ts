import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of inviting friends, each loaded when it is first opened. */
export const referralRoutes = {} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
