import { useSyncExternalStore } from 'react';

const ask = () => matchMedia('(prefers-reduced-motion: reduce)');
/** Only listened to: a browser doesn't tell of a change that this object has been asked about before. */
const wish = ask();

function listen(run: () => void): () => void {
  wish.addEventListener('change', run);
  return () => wish.removeEventListener('change', run);
}

/** The kit's way to hear of it takes another listener away than the one that leaves: all but one would stay. */
export const useReducedMotion = (): boolean => useSyncExternalStore(listen, () => ask().matches);
