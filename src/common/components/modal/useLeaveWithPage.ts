import { useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/core/navigation/navigation';

const pageInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/** For a dialog over which a message may lead to another page: it closes, or that page would open underneath. */
export function useLeaveWithPage(close: () => unknown): void {
  const leave = useEffectEvent(close);
  useEffect(() => {
    const own = pageInFront();
    return navigationRef.addListener('state', () => {
      if (pageInFront() !== own) leave();
    });
  }, []);
}
