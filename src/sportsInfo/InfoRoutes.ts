import type { MainRoutes } from '@/core/navigation/routes';

/** The package's screens by route, for the main stack; each loads when it is first opened. */
export const InfoRoutes = {} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
