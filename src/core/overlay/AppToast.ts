import { type ComponentType, createElement } from 'react';
import { overlayHost } from './overlayHost';

export type ToastType = 'loading' | 'info' | 'success' | 'fail';

export interface ToastViewProps {
  type: ToastType;
  content?: string;
  /** Seconds on screen; a loading veil has none, it stays until closed. */
  duration: number;
  /** The view tells that its time is over. */
  onClose: () => void;
}

interface Slot {
  remove: () => void;
}

const DURATION = 1.5;
/** How long a closed toast may finish its movement. */
const LEAVING = 800;
const AFTER_CLOSE = 200;

let view: ComponentType<ToastViewProps> | undefined;
let current: Slot | undefined;

/** Puts a toast up unless one is up already. It owns its slot from the call on and ends nothing but itself. */
function show(type: ToastType, content: string | undefined, duration: number, onClose?: () => void): void {
  if (current) return;
  let takeAway: (() => void) | undefined;
  let closed = false;
  const slot: Slot = {
    remove() {
      if (current === slot) current = undefined;
      if (closed) return;
      closed = true;
      clearTimeout(appearing);
      if (takeAway) setTimeout(takeAway, type === 'loading' ? 0 : LEAVING);
    },
  };
  current = slot;
  const appear = () => {
    if (!view) return;
    takeAway = overlayHost.add(
      createElement(view, {
        type,
        content,
        duration,
        onClose: () => {
          slot.remove();
          if (onClose) setTimeout(onClose, LEAVING);
        },
      }),
    );
  };
  // On the next turn, so that a close right behind an error leaves no flash of it.
  const appearing = type === 'loading' ? undefined : setTimeout(appear, 0);
  if (type === 'loading') appear();
}

/** The app's one toast. A toast asked for while another is up is lost: show it from `close`. */
export const AppToast = {
  /** The overlay hands in how a toast looks; code below the screens only says what it says. */
  setView(component: ComponentType<ToastViewProps>): void {
    view = component;
  },
  loading(): void {
    show('loading', undefined, 0);
  },
  info(content: string, duration = DURATION, onClose?: () => void): void {
    show('info', content, duration, onClose);
  },
  success(content: string, duration = DURATION, onClose?: () => void): void {
    show('success', content, duration, onClose);
  },
  error(content: string, duration = DURATION, onClose?: () => void): void {
    show('fail', content, duration, onClose);
  },
  /** Takes away the toast that is up, then runs the callback. */
  close(callback?: () => void): void {
    current?.remove();
    if (callback) setTimeout(callback, AFTER_CLOSE);
  },
};
