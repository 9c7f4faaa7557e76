import type { ReactNode } from 'react';
import { type OverlayLevel, overlayHost } from './overlayHost';

export interface Notice {
  view: ReactNode;
  /** Milliseconds until it ends by itself; without, it stays until it is taken away. */
  life?: number;
  /** How long it can still be seen once its life is over. */
  afterLife?: number;
  /** The same once it has been taken away before that. */
  afterClose?: number;
  /** Runs `closeDelay` ms after the end, whatever brought the end about. */
  onClose?: () => void;
  closeDelay?: number;
  /** It can't be seen any more. */
  onGone?: () => void;
  level?: OverlayLevel;
}

/** How long a closed notice may finish its movement. */
export const LEAVING = 800;

/**
 * Puts a notice up; the result takes it away. A notice owns its timers, ends once and ends nothing but itself.
 * `onEnd` hears of the end first, so that its place is free for whoever follows.
 */
export function putUp(notice: Notice, onEnd?: () => void): () => void {
  const { view, life, afterLife = 0, afterClose = LEAVING, onClose, closeDelay = LEAVING, onGone } = notice;
  const { level = 'toast' } = notice;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let ended = false;
  const settle = () => {
    clearTimeout(timer);
    if (!ended) onEnd?.();
    ended = true;
  };
  const gone = () => {
    settle();
    onGone?.();
  };
  const remove = overlayHost.add(view, gone, level);
  const end = (seen: number) => {
    if (ended) return;
    settle();
    if (seen) timer = setTimeout(remove, seen);
    else remove();
    if (onClose) setTimeout(onClose, closeDelay);
  };
  if (life !== undefined) timer = setTimeout(end, life, afterLife);
  return () => end(afterClose);
}
