import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of settings and help, each loaded when it is first opened. */
export const settingsRoutes = {} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
