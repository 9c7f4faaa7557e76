import { useEffect, useState } from 'react';
import { credentials } from '@/core/credentials';
import { hideEyes } from '@/platform/autofill';
import { sharedTexts } from '@/platform/tabs';

/**
 * Whether the device keeps a gesture lock, whoever's. A password that was filled in, or typed by somebody who has left
 * since, would open it, and is kept from whoever is here; nobody else is to lose what they type. Until the device has
 * answered, it may keep one.
 */
export function useKeepsLock(): boolean {
  const [keepsLock, setKeepsLock] = useState(true);
  useEffect(() => {
    const ask = () => void credentials.keepsLock().then(setKeepsLock);
    ask();
    // One may be set in another tab.
    return sharedTexts.watch(ask, () => {});
  }, []);
  useEffect(() => hideEyes(keepsLock), [keepsLock]);
  return keepsLock;
}
