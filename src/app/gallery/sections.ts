import type { ComponentType } from 'react';

/** The shared components by kind, each shown by a file of its own beside this one. */
export const sections: Record<string, () => Promise<{ default: ComponentType }>> = {
  colours: () => import('./ColoursSection'),
  pickers: () => import('./PickersSection'),
  toast: () => import('./ToastSection'),
};
