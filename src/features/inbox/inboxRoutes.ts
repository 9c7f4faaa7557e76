import type { ComponentType } from 'react';
import type { MainRoutes } from '@/core/navigation/routes';

/** The screens of notices, messages and announcements, each loaded when it is first opened. */
export const inboxRoutes = {
  inbox: () => import('./InboxPage'),
  announcement: () => import('./announcements/AnnouncementPage'),
} satisfies Partial<Record<keyof MainRoutes, () => Promise<{ default: ComponentType }>>>;
