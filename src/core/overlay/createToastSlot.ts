import { type Notice, putUp } from './putUp';

const AFTER_CLOSE = 200;

/** The place of one current toast. What is asked for while it is taken is refused: show it from `close`. */
export function createToastSlot() {
  let current: { close: () => void } | undefined;
  const remove = () => current?.close();
  return {
    /**
     * Takes the place at once and tells whether it was free. With `nextTurn` the toast itself comes a turn
     * later, so that a close right behind it leaves no flash.
     */
    show(make: () => Notice, nextTurn = false): boolean {
      if (current) return false;
      const free = () => {
        if (current === own) current = undefined;
      };
      const appear = () => {
        own.close = putUp(make(), free);
      };
      const waiting = nextTurn ? setTimeout(appear, 0) : undefined;
      const own = {
        close: () => {
          clearTimeout(waiting);
          free();
        },
      };
      current = own;
      if (!nextTurn) appear();
      return true;
    },
    remove,
    /** Takes away the current toast, if there is one, and runs the callback a moment later in any case. */
    close(then?: () => void): void {
      remove();
      if (then) setTimeout(then, AFTER_CLOSE);
    },
  };
}
