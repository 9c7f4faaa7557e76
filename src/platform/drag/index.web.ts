import type { ViewStyle } from 'react-native';

/** Else the browser scrolls the page or selects text under the moving finger, and the drag ends. */
export const dragStyle = { touchAction: 'none', userSelect: 'none' } as ViewStyle;

/** A hand on a mouse may shake, no more. */
const SLIP = 20;

/**
 * A browser ends a finger's press when the finger moves on, but calls whatever a mouse does between pressing and letting
 * go a click: who pulls at a game would open it.
 */
export function ignoreDrags(): void {
  let pressed: PointerEvent | undefined;
  addEventListener(
    'pointerdown',
    (event) => {
      pressed = event.pointerType === 'mouse' ? event : undefined;
    },
    true,
  );
  addEventListener(
    'click',
    (event) => {
      const from = pressed;
      pressed = undefined;
      // The keyboard clicks, too.
      if (!from || !event.detail) return;
      if (Math.hypot(event.clientX - from.clientX, event.clientY - from.clientY) <= SLIP) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    true,
  );
}
