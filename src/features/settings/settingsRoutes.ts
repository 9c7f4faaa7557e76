import type { ComponentType } from 'react';
import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of settings and help, each loaded when it is first opened. */
export const settingsRoutes = {
  settingPage: () => import('./SettingPage'),
  helpCenter: () => import('./help/HelpCenterPage'),
  helpCenterCategory: () => import('./help/HelpCategoryPage'),
  helpCenterDetails: () => import('./help/HelpDetailsPage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<{ default: ComponentType }>>>;
