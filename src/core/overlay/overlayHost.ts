import type { ReactNode } from 'react';

/** From below: what comes later lies above others of its level, and under all that are higher. */
const LEVELS = ['dialog', 'toast', 'lock', 'lockToast'] as const;
/** "lock" is the gesture lock and what opens from it, "lockToast" what those have to say. */
export type OverlayLevel = (typeof LEVELS)[number];
export type DialogLevel = Extract<OverlayLevel, 'dialog' | 'lock'>;

interface OverlayEntry {
  key: number;
  view: ReactNode;
  onGone?: () => void;
  level: OverlayLevel;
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

const heightOf = ({ level }: Pick<OverlayEntry, 'level'>) => LEVELS.indexOf(level);
const keyIs = (key: number) => (entry: OverlayEntry) => entry.key === key;

/** What lies above the navigation: toasts, tips and dialogs. Reachable from any code, screen or not. */
export const overlayHost = {
  /**
   * Shows a view; the result takes away this view and no other, however often it is called. `onGone` tells
   * once that the view is gone, whoever took it away.
   */
  add(view: ReactNode, onGone?: () => void, level?: OverlayLevel): () => void {
    const place = overlayHost.open(onGone, level);
    place.show(view);
    return place.remove;
  },
  open(onGone?: () => void, level: OverlayLevel = 'dialog'): OverlayPlace {
    lastKey += 1;
    const key = lastKey;
    const isOwn = keyIs(key);
    return {
      show(view) {
        const entry = { key, view, onGone, level };
        if (entries.some(isOwn)) {
          change(entries.map((old) => (isOwn(old) ? entry : old)));
        } else {
          const below = entries.filter((old) => heightOf(old) <= heightOf(entry));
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
  /** Whether the gesture lock is up. */
  isLocked: () => entries.some(({ level }) => level === 'lock'),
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
