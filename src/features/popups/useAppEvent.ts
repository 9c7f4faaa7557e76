import { useEffect, useEffectEvent } from 'react';
import { type AppEvents, appEvents } from '@/core/events';

/** Listens for as long as the component is there; the listener sees the props and state of now. */
export function useAppEvent<Name extends keyof AppEvents>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
): void {
  const heard = useEffectEvent(listener);
  useEffect(() => appEvents.on(name, (payload) => heard(payload)), [name]);
}
