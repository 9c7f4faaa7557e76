import { useEffect, useEffectEvent } from 'react';
import type { CookieHandOverProps } from './types';

/** A browser has one store of cookies for calls and frames, and names the host by itself. */
export function CookieHandOver({ cookies, onDone }: CookieHandOverProps) {
  const done = useEffectEvent(() => onDone(Object.keys(cookies).filter((name) => cookies[name])));
  useEffect(() => done(), []);
  return null;
}
