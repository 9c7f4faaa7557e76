export const hasMouse = matchMedia('(hover: hover) and (pointer: fine)').matches;

/** So long after a finger has gone, a busy browser may still make a click of its press. */
const CLICK_FOLLOWS = 1000;

/** When the press began that is under way. */
let began: number | undefined;
const end = () => {
  const ended = began;
  setTimeout(() => {
    if (began === ended) began = undefined;
  }, CLICK_FOLLOWS);
};
addEventListener(
  'pointerdown',
  () => {
    began = performance.now();
  },
  true,
);
addEventListener('pointerup', end, true);
addEventListener('pointercancel', end, true);

/**
 * A browser asks only at the end of a press what lies under the finger. This place refuses those that began before now,
 * until the function given is called.
 */
export function refuseOlderPress(place: unknown): () => void {
  const element = place as HTMLElement;
  const since = performance.now();
  const refuse = (event: MouseEvent) => {
    // The keyboard clicks, too.
    if (event.detail && began !== undefined && began < since) event.stopPropagation();
  };
  element.addEventListener('click', refuse, true);
  return () => element.removeEventListener('click', refuse, true);
}
