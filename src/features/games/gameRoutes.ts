import type { ComponentType } from 'react';
import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of games, each loaded when it is first opened. */
export const gameRoutes = {
  enterGame: () => import('./enterGame/EnterGamePage'),
  electronicGame: () => import('./lobby/ElectronicGamePage'),
  recommendGame: () => import('./recommended/RecommendGamePage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<{ default: ComponentType }>>>;
