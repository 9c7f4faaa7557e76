import { useCallback, useEffect, useState } from 'react';

const SECONDS = 90;

/**
 * The wait until another SMS code may be asked for. `left` is nothing while none runs. It goes by the clock, so
 * that time which the app spends in the background counts.
 */
export function useCountdown(): { left: number | undefined; start: () => void } {
  const [left, setLeft] = useState<number>();
  const [startedAt, setStartedAt] = useState<number>();
  useEffect(() => {
    if (startedAt === undefined) return;
    const timer = setInterval(() => {
      const rest = SECONDS - Math.round((Date.now() - startedAt) / 1000);
      if (rest < 0) setStartedAt(undefined);
      setLeft(rest < 0 ? undefined : rest);
    }, 1000);
    return () => clearInterval(timer);
  }, [startedAt]);
  const start = useCallback(() => {
    setStartedAt(Date.now());
    setLeft(SECONDS);
  }, []);
  return { left, start };
}
