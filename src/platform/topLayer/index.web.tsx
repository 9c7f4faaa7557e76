import type { ReactNode } from 'react';

/** In a browser what is drawn last lies on top. */
export function TopLayer({ children }: { children: ReactNode }) {
  return children;
}
