import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { overlayHost } from '@/core/overlay/overlayHost';

/** Draws its children above the navigation for as long as it is mounted. Contexts don't reach them there. */
export function InOverlay({ children }: { children: ReactNode }) {
  const [place] = useState(() => overlayHost.open());
  useLayoutEffect(() => place.show(children), [place, children]);
  useEffect(() => place.remove, [place]);
  return null;
}
