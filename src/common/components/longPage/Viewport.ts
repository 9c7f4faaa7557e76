import { type ComponentRef, createContext, type RefObject } from 'react';
import type { View } from 'react-native';
import { screenHeight } from '@/core/screenMetrics';

/** What can be seen of a long page. */
export class Viewport {
  /** How far the page has been scrolled. */
  top = 0;
  height = screenHeight;
  /** How high everything is that scrolls. */
  length = 0;
  /** All that scrolls. */
  readonly content: RefObject<ComponentRef<typeof View> | null> = { current: null };
  private readonly listeners = new Set<() => void>();

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  move(change: Partial<Pick<Viewport, 'top' | 'height' | 'length'>>): void {
    Object.assign(this, change);
    for (const listener of this.listeners) listener();
  }
}

export const ViewportContext = createContext(new Viewport());
