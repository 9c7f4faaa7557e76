import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of promotions and rewards, each loaded when it is first opened. */
export const promotionRoutes = {} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
