const HELD = 'back button held';

let presses: (() => void)[] = [];
let goBack = () => {};

function hold(): void {
  if (history.state !== HELD) history.pushState(HELD, '');
}

addEventListener('popstate', () => {
  if (history.state === HELD) return;
  hold();
  (presses.at(-1) ?? goBack)();
});

/** The key closes what the button would close, and goes back no further. Fields let no key come up to the page. */
const closeByKey = ({ key, isComposing }: KeyboardEvent) => {
  if (key === 'Escape' && !isComposing) presses.at(-1)?.();
};
addEventListener('keydown', closeByKey, true);

/**
 * Whoever asked last hears the browser's button. Else it would leave the whole app: an entry of our own in the
 * browser's history is what it takes away.
 */
export function onBackButton(press: () => void): () => void {
  // Two may bring the same function: each takes back its own.
  const own = () => press();
  presses = [...presses, own];
  hold();
  return () => {
    presses = presses.filter((other) => other !== own);
  };
}

/** What the button does where nobody has taken it over. */
export function leadBack(toLastPage: () => void): void {
  goBack = toLastPage;
}
