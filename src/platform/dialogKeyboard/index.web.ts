import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { DialogRef } from './types';

interface OpenDialog {
  element: HTMLElement;
  /** Who had the keyboard before, and before that: the last of them may have gone meanwhile. */
  before: readonly HTMLElement[];
}

let open: readonly OpenDialog[] = [];

const STOPS = 'a[href], button, input, select, textarea, iframe, [tabindex]';

const stopsIn = (dialog: HTMLElement) =>
  [...dialog.querySelectorAll<HTMLElement>(STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.checkVisibility(),
  );

/** From either end of the uppermost dialog the tabulator leads to the other, and never to what lies behind. */
function keepInside(event: KeyboardEvent): void {
  // One that has opened under the gesture lock has to wait.
  const dialog = [...open].findLast(({ element }) => !element.closest('[inert]'))?.element;
  if (event.key !== 'Tab' || !dialog) return;
  const stops = stopsIn(dialog);
  const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const { activeElement } = document;
  const isInside = activeElement !== dialog && dialog.contains(activeElement);
  if (isInside && activeElement !== from) return;
  event.preventDefault();
  (to ?? dialog).focus();
}
// On its way down: fields let no key come up again.
addEventListener('keydown', keepInside, true);

function takeKeyboard(element: HTMLElement): () => void {
  const { activeElement } = document;
  const last = activeElement instanceof HTMLElement && activeElement !== document.body ? [activeElement] : [];
  const dialog = { element, before: [...last, ...(open.at(-1)?.before ?? [])] };
  open = [...open, dialog];
  element.tabIndex = -1;
  if (!element.contains(activeElement)) element.focus({ preventScroll: true });
  return () => {
    open = open.filter((other) => other !== dialog);
    const { activeElement: now } = document;
    // Another dialog may have it by now, or a page that has opened.
    if (now && now !== document.body && !element.contains(now)) return;
    const next = dialog.before.find((other) => other.isConnected && !element.contains(other));
    next?.focus({ preventScroll: true });
  };
}

/** Gives the keyboard to a dialog while it is open, and back to who had it. */
export function useDialogKeyboard(isOpen = true): DialogRef {
  const dialog = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    const view = dialog.current as unknown as HTMLElement | null;
    const element = view?.closest<HTMLElement>('[role=dialog]');
    return isOpen && element ? takeKeyboard(element) : undefined;
  }, [isOpen]);
  return dialog;
}
