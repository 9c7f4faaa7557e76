import type { ComponentType } from 'react';
import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of signing in, signing up and keeping an account safe, each loaded when it is first opened. */
export const accountRoutes = {
  register: () => import('./register/RegisterPage'),
  login: () => import('./login/Login'),
  forgetPassword: () => import('./forgetPassword/ForgetPasswordPage'),
  accountName: () => import('./forgetPassword/AccountNamePage'),
  forgetSms: () => import('./forgetPassword/ForgetSmsPage'),
  forgetPasswordReset: () => import('./forgetPassword/ForgetPasswordResetPage'),
  confirmGesture: () => import('../securityCenter/gesture/ConfirmGesturePage'),
  forgetGesture: () => import('../securityCenter/gesture/ForgetGesturePage'),
  settingGesture: () => import('../securityCenter/gesture/GesturePage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<{ default: ComponentType }>>>;
