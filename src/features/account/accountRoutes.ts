import type { ComponentType } from 'react';
import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of signing in and signing up, each loaded when it is first opened. */
export const accountRoutes = {
  register: () => import('./register/RegisterPage'),
  login: () => import('./login/Login'),
  forgetPassword: () => import('./forgetPassword/ForgetPasswordPage'),
  accountName: () => import('./forgetPassword/AccountNamePage'),
  forgetSms: () => import('./forgetPassword/ForgetSmsPage'),
  forgetPasswordReset: () => import('./forgetPassword/ForgetPasswordResetPage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<{ default: ComponentType }>>>;
