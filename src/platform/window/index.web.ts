/** The room that the app has, in points: on a desk the page keeps it as wide as a phone. */
export function windowSize(): { width: number; height: number } {
  const root = document.getElementById('root');
  return { width: root?.clientWidth || innerWidth, height: root?.clientHeight || innerHeight };
}
