import { type Level, take, uppermostPress } from './takers';

/**
 * Entries of our own in the browser's history, for the button to take away. One would do, but for whoever presses twice
 * before the page has put it back: the second press would leave the app.
 */
const HELD = ['back button held, one more', 'back button held'];

let goBack = () => {};

function hold(): void {
  for (const entry of HELD.slice(HELD.indexOf(history.state) + 1)) history.pushState(entry, '');
}

addEventListener('popstate', () => {
  if (history.state === HELD.at(-1)) return;
  hold();
  (uppermostPress() ?? goBack)();
});

/** The key closes what the button would close, and goes back no further. Fields let no key come up to the page. */
const closeByKey = ({ key, isComposing }: KeyboardEvent) => {
  if (key === 'Escape' && !isComposing) uppermostPress()?.();
};
addEventListener('keydown', closeByKey, true);

/** Takes over the browser's button, which would leave the whole app else. */
export function onBackButton(press: () => void, level: Level = 'dialog'): () => void {
  hold();
  return take(press, level);
}

/** What the button does where nobody has taken it over. */
export function leadBack(toLastPage: () => void): void {
  goBack = toLastPage;
}
