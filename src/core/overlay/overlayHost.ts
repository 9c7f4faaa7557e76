import type { ReactNode } from 'react';

export interface OverlayEntry {
  key: number;
  view: ReactNode;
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
  /** Shows a view; the result takes away this view and no other, however often it is called. */
  add(view: ReactNode): () => void {
    lastKey += 1;
    const key = lastKey;
    change([...entries, { key, view }]);
    return () => {
      if (entries.some((entry) => entry.key === key)) change(entries.filter((entry) => entry.key !== key));
    };
  },
  entries: () => entries,
  subscribe(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => {
      watchers.delete(watcher);
    };
  },
  clear: () => change([]),
};
