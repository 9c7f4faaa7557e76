/**
 * For a question that may be asked again before it is answered. Each asking gets a test whether it is still
 * the last one: answers can overtake each other, and only the last question's counts.
 */
export function latestWins(): () => () => boolean {
  let last = 0;
  return () => {
    last += 1;
    const own = last;
    return () => own === last;
  };
}
