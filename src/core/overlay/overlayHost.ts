import type { ReactNode } from 'react';

interface OverlayEntry {
  key: number;
  view: ReactNode;
  onGone?: () => void;
  onTop: boolean;
}

/** A place in the overlay whose view may change while it is up. */
interface OverlayPlace {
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

const keyIs = (key: number) => (entry: OverlayEntry) => entry.key === key;

/** What lies above the navigation: toasts, tips and dialogs. Reachable from any code, screen or not. */
export const overlayHost = {
  /**
   * Shows a view; the result takes away this view and no other, however often it is called. `onGone` tells
   * once that the view is gone, whoever took it away. With `onTop` it stays above whatever comes later.
   */
  add(view: ReactNode, onGone?: () => void, onTop = false): () => void {
    const place = overlayHost.open(onGone, onTop);
    place.show(view);
    return place.remove;
  },
  open(onGone?: () => void, onTop = false): OverlayPlace {
    lastKey += 1;
    const key = lastKey;
    const isOwn = keyIs(key);
    return {
      show(view) {
        const entry = { key, view, onGone, onTop };
        if (entries.some(isOwn)) {
          change(entries.map((old) => (isOwn(old) ? entry : old)));
        } else {
          const below = entries.filter((old) => onTop || !old.onTop);
          change([...below, entry, ...entries.slice(below.length)]);
        }
      },
      remove: () => overlayHost.remove(key),
    };
  },
  /** For whoever draws the entries: takes one away that can't be drawn. */
  remove(key: number): void {
    const entry = entries.find(keyIs(key));
    if (!entry) return;
    change(entries.filter((other) => other !== entry));
    entry.onGone?.();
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
