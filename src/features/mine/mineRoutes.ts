import type { ComponentType } from 'react';
import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of the member's own tab, each loaded when it is first opened. */
export const mineRoutes = {
  myCollection: () => import('./collection/MyCollectionPage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<{ default: ComponentType }>>>;
