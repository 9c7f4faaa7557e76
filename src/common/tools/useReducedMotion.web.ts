import { useSyncExternalStore } from 'react';

const wish = matchMedia('(prefers-reduced-motion: reduce)');

function listen(run: () => void): () => void {
  wish.addEventListener('change', run);
  return () => wish.removeEventListener('change', run);
}

/** The kit's way to hear of it takes another listener away than the one that leaves: all but one would stay. */
export const useReducedMotion = (): boolean => useSyncExternalStore(listen, () => wish.matches);
