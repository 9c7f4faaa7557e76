import { useCallback, useEffect, useState } from 'react';

const SECONDS = 90;

/**
 * The wait until another SMS code may be asked for. `left` is nothing while none runs. It goes by the clock, so
 * that time which the app spends in the background counts; one that is set back doesn't lengthen it.
 */
export function useCountdown(): { left: number | undefined; start: () => void } {
  const [left, setLeft] = useState<number>();
  const [startedAt, setStartedAt] = useState<number>();
  useEffect(() => {
    if (startedAt === undefined) return;
    let [passed, last] = [0, startedAt];
    const timer = setInterval(() => {
      const now = Date.now();
      passed += Math.max(0, now - last);
      last = now;
      const rest = SECONDS - Math.round(passed / 1000);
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
