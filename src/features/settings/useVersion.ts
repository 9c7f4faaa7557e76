import { useEffect, useRef, useState } from 'react';
import { installedUpdateLabel } from '@/platform/updates';
import { onCheckVersion } from './SettingService';

/** Looks for a newer version when the page opens, and whenever the member asks. */
export function useVersion() {
  const [newest, setNewest] = useState('');
  const [update, setUpdate] = useState('');
  const isOpen = useRef(false);
  const check = (isAsked: boolean) =>
    onCheckVersion({ isAsked, isShowing: () => isOpen.current }).then(
      (name) => name && setNewest(name),
      () => undefined,
    );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    isOpen.current = true;
    void check(false);
    installedUpdateLabel().then(
      (label = '') => setUpdate(label.replace('v', '.')),
      () => undefined,
    );
    return () => {
      isOpen.current = false;
    };
  }, []);
  return { newest, update, check: () => void check(true) };
}
