const GUARD = 1000;
let isGuarded = false;

/** For the ways back from the money pages: a second tap must not leave the page that the first one uncovered. */
export function oncePerSecond(leave: () => void): void {
  if (isGuarded) return;
  isGuarded = true;
  setTimeout(() => {
    isGuarded = false;
  }, GUARD);
  leave();
}
