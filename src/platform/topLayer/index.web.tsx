import { type ComponentRef, type ReactNode, use, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { CoveredContext } from './CoveredContext';
import type { LayerProps } from './types';

/** In a browser what is drawn last lies on top. */
export function TopLayer({ children }: { isModal: boolean; children: ReactNode }) {
  return children;
}

/** Older ones know it by a name of their own. */
type OlderDocument = Document & {
  webkitFullscreenElement?: Element | null;
  webkitExitFullscreen?: () => void;
};

/** A game that fills the screen lies above all that the app draws, and can still be played there. */
export function endFullScreen(): void {
  const page: OlderDocument = document;
  if (page.fullscreenElement) void page.exitFullscreen().catch(() => undefined);
  else if (page.webkitFullscreenElement) page.webkitExitFullscreen?.();
}

/** What something may cover. Neither keyboard nor screen reader comes to it then. */
export function Layer({ isCovered, ...props }: LayerProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const last = useRef<Element>(null);
  const isBelow = use(CoveredContext);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const { activeElement, body } = document;
    // The kit's views don't pass the attribute on. It takes the keyboard away from whoever has it.
    element.toggleAttribute('inert', isCovered);
    if (isCovered) last.current = element.contains(activeElement) ? activeElement : null;
    else if (activeElement === body) (last.current as HTMLElement | null)?.focus({ preventScroll: true });
  }, [isCovered]);
  return (
    <CoveredContext value={isCovered || isBelow}>
      <View ref={view} pointerEvents="box-none" {...props} />
    </CoveredContext>
  );
}
