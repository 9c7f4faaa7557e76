import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { device } from '@/platform/device';

/** Whether the keyboard pushes what stands at the foot of the page over the form; only Android's does. */
export function useKeyboardShown(): boolean {
  const [shown, setShown] = useState(false);
  useEffect(() => {
    if (device.platform !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return shown;
}
