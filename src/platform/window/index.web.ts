/** As wide as the page is on a desk. */
const WIDEST = 430;

/** The room that the app has, in points: on a desk the page keeps it as wide as a phone. */
export function windowSize(): { width: number; height: number } {
  const root = document.getElementById('root');
  const [width, height] = [root?.clientWidth || innerWidth, root?.clientHeight || innerHeight];
  if (width <= height) return { width, height };
  // Sideways the browser's bars take their part of what will be the page's width once the phone is turned back.
  const upright = Math.min(screen.width, screen.height, WIDEST);
  return { width, height: Math.max(height, upright) };
}
