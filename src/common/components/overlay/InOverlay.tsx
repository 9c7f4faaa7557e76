import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { overlayHost } from '@/core/overlay/overlayHost';
import { useOverlayLevel } from './OverlayLevel';

interface Props {
  children: ReactNode;
  /** They could not be drawn: whoever shows them has to end it. */
  onLost?: () => void;
}

/** Draws its children above the navigation for as long as it is mounted. Contexts don't reach them there. */
export function InOverlay({ children, onLost }: Props) {
  const lose = useRef<() => void>(undefined);
  const [isLost, setLost] = useState(false);
  const level = useOverlayLevel();
  const [place] = useState(() => overlayHost.open(() => lose.current?.(), level));
  useLayoutEffect(() => {
    if (!isLost) place.show(children);
  }, [place, children, isLost]);
  useEffect(() => {
    lose.current = () => {
      setLost(true);
      onLost?.();
    };
    return () => {
      lose.current = undefined;
    };
  }, [onLost]);
  useEffect(() => place.remove, [place]);
  return null;
}
