import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of notices, messages and announcements, each loaded when it is first opened. */
export const inboxRoutes = {} satisfies Partial<Record<keyof MainRoutes, () => Promise<unknown>>>;
