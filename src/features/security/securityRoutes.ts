import type { ComponentType } from 'react';
import type { MainRoutes } from '@/core/navigation/routes';

/** The screens that keep a member's account safe, each loaded when it is first opened. */
export const securityRoutes = {
  securityCenter: () => import('./centre/SecurityCenterPage'),
  setSecurityPwd: () => import('./securityPassword/SecurityPasswordPage'),
  bindBankCard: () => import('./bankCard/BindBankCardPage'),
  BindUsdtView: () => import('./coinAddress/BindUsdtView'),
  BtcPageView: () => import('./coinAddress/BtcPageView'),
  forgetGesture: () => import('@/features/gesture/ForgetGesturePage'),
  settingGesture: () => import('@/features/gesture/GesturePage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<{ default: ComponentType }>>>;
