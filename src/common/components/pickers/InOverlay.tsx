import { type ReactNode, useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { overlayHost } from '@/core/overlay/overlayHost';

/** What one component shows in the overlay; it changes while it stands there. */
class Slot {
  private view: ReactNode;
  private watchers = new Set<() => void>();

  current = () => this.view;
  subscribe = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => {
      this.watchers.delete(watcher);
    };
  };
  show(view: ReactNode) {
    this.view = view;
    for (const watcher of [...this.watchers]) watcher();
  }
}

function SlotView({ slot }: { slot: Slot }) {
  return useSyncExternalStore(slot.subscribe, slot.current);
}

/** Draws its children above the navigation, so that toasts can still stand over them. */
export function InOverlay({ children }: { children: ReactNode }) {
  const [slot] = useState(() => new Slot());
  useLayoutEffect(() => slot.show(children), [slot, children]);
  useEffect(() => overlayHost.add(<SlotView slot={slot} />), [slot]);
  return null;
}
