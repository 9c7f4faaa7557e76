import type { ComponentType } from 'react';
import type { MainRoutes } from '@/core/navigation/routes';

/** The package's screens by route name, for the host's main stack. */
export const InfoRoutes: Partial<Record<keyof MainRoutes, ComponentType>> = {};
