/** "lock": the gesture lock, and what opens from it. */
export type Level = 'dialog' | 'lock';

interface Taker {
  press: () => void;
  level: Level;
}

let takers: readonly Taker[] = [];

/** Whoever asked last hears the button; but under the gesture lock nobody hears it. */
export const uppermostPress = (): Taker['press'] | undefined =>
  ([...takers].findLast(({ level }) => level === 'lock') ?? takers.at(-1))?.press;

export function take(press: Taker['press'], level: Level): () => void {
  const own = { press, level };
  takers = [...takers, own];
  return () => {
    takers = takers.filter((other) => other !== own);
  };
}
