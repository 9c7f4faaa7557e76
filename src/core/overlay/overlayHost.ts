import type { ReactNode } from 'react';

export interface OverlayEntry {
  key: number;
  view: ReactNode;
  onGone?: () => void;
}

/** A place in the overlay whose view may change while it is up. */
export interface OverlayPlace {
  show(view: ReactNode): void;
  remove(): void;
}

let entries: readonly OverlayEntry[] = [];
let lastKey = 0;
const watchers = new Set<() => void>();

function change(next: readonly OverlayEntry[]): void {
  entries = next;
  for (const watcher of [...watchers]) watcher();
}

/** What lies above the navigation: toasts, tips and dialogs. Reachable from any code, screen or not. */
export const overlayHost = {
  /**
   * Shows a view; the result takes away this view and no other, however often it is called. `onGone` tells
   * once that the view is gone, whoever took it away.
   */
  add(view: ReactNode, onGone?: () => void): () => void {
    const place = overlayHost.open(onGone);
    place.show(view);
    return place.remove;
  },
  open(onGone?: () => void): OverlayPlace {
    lastKey += 1;
    const key = lastKey;
    const isOwn = (entry: OverlayEntry) => entry.key === key;
    return {
      show(view) {
        const entry = { key, view, onGone };
        change(entries.some(isOwn) ? entries.map((old) => (isOwn(old) ? entry : old)) : [...entries, entry]);
      },
      remove() {
        if (!entries.some(isOwn)) return;
        change(entries.filter((entry) => !isOwn(entry)));
        onGone?.();
      },
    };
  },
  entries: () => entries,
  subscribe(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => {
      watchers.delete(watcher);
    };
  },
  /** For a new start after a crash: nothing of the old tree stays. */
  clear(): void {
    const gone = entries;
    change([]);
    for (const entry of gone) entry.onGone?.();
  },
};
