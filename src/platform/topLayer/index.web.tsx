import { type ComponentRef, type ReactNode, use, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { CoveredContext } from './CoveredContext';
import type { LayerProps } from './types';

/** In a browser what is drawn last lies on top. */
export function TopLayer({ children }: { isModal: boolean; children: ReactNode }) {
  return children;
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
