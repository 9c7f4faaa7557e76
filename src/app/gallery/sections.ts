import type { ComponentType } from 'react';

/** The shared components by kind, each shown by a file of its own beside this one. */
export const sections: Record<string, () => Promise<{ default: ComponentType }>> = {
  colours: () => import('./ColoursSection'),
  dialogs: () => import('./DialogsSection'),
  pickers: () => import('./PickersSection'),
  toast: () => import('./ToastSection'),
  device: () => import('./DeviceSection'),
};
