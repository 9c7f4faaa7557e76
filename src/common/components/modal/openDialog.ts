import type { ReactNode } from 'react';
import { overlayHost } from '@/core/overlay/overlayHost';

/** Puts a dialog up from code that is no screen. The view is given its own remover, which is also the result. */
export function openDialog(draw: (remove: () => void) => ReactNode, onGone?: () => void): () => void {
  const { show, remove } = overlayHost.open(onGone);
  show(draw(remove));
  return remove;
}
