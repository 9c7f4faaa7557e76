import { useRef } from 'react';
import type { PressableProps } from 'react-native';

/**
 * For a pressable that may come to show something else while a finger is on it, such as a game in a list that the site
 * renews. A phone gives the press to the view all the same: it then does nothing.
 *
 *   <AppPressable {...usePressOn(game, play)}>
 */
export function usePressOn<Shown>(
  shown: Shown,
  onPress: (shown: Shown) => void,
): Pick<PressableProps, 'onPressIn' | 'onPressOut' | 'onPress'> {
  const began = useRef<Shown>(undefined);
  return {
    onPressIn: () => {
      began.current = shown;
    },
    // The press itself comes right after. A screen reader's has no beginning, and must not find an older one's.
    onPressOut: () => {
      setTimeout(() => {
        began.current = undefined;
      });
    },
    onPress: () => {
      if (began.current === undefined || began.current === shown) onPress(shown);
    },
  };
}
