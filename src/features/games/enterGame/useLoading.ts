import { useEffect, useState } from 'react';

/** A view that never says it is done may still show why: the cover goes after this time. */
const PATIENCE = 30_000;

/** How far a game has loaded, as its view tells it. */
export function useLoading() {
  const [isShown, setShown] = useState(false);
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setShown(false), PATIENCE);
    return () => clearTimeout(timer);
  }, [isShown]);
  return {
    isShown,
    progress,
    onLoadStart: () => setShown(true),
    // Reports may overtake each other, but the bar never moves back.
    onLoadProgress: (now: string) => setProgress((last) => Math.max(last, Number(now) || 0)),
    onLoadingClose: () => setShown(false),
  };
}
