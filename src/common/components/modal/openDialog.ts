import type { ReactNode } from 'react';
import { appEvents } from '@/core/events';
import { type DialogLevel, overlayHost } from '@/core/overlay/overlayHost';

/**
 * Puts a dialog up from code that is no screen. The view is given its own remover, which is also the result. It is
 * meant for whoever is here: the end of the session takes it away. `onGone` hears of every end.
 */
export function openDialog(
  draw: (remove: () => void) => ReactNode,
  onGone?: () => void,
  level?: DialogLevel,
): () => void {
  const { show, remove } = overlayHost.open(() => {
    stop();
    onGone?.();
  }, level);
  const stop = appEvents.on('rn_login_out', remove);
  show(draw(remove));
  return remove;
}
