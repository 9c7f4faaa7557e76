const HELD = 'back button held';

/** A browser's back button belongs to its history. */
export function onBackButton(_press: () => void): () => void {
  return () => {};
}

/** Else back would leave the whole app: an entry of our own is what the button takes away. */
export function holdBackButton(press: () => void): () => void {
  const hold = () => {
    if (history.state !== HELD) history.pushState(HELD, '');
  };
  const onMove = () => {
    if (history.state === HELD) return;
    hold();
    press();
  };
  hold();
  addEventListener('popstate', onMove);
  return () => removeEventListener('popstate', onMove);
}
