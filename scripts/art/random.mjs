/** The same numbers each time for the same seed, so that drawing again changes nothing. */
export function randomOf(seed) {
  let state = (seed * 2654435761) % 2147483647 || 1;
  return (from = 0, to = 1) => {
    state = (state * 16807) % 2147483647;
    return from + ((to - from) * state) / 2147483647;
  };
}
