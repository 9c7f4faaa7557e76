/** Shortens a count to thousands (K) or ten thousands (W), cut and never rounded up. */
export function numberToK<Count extends number | string>(count: Count): Count | string {
  if (!(Number(count) >= 1000)) return count;
  const digits = String(count);
  const [unit, hidden] = digits.length === 4 ? ['K', 3] : ['W', 4];
  const tenth = digits.at(-hidden);
  return digits.slice(0, -hidden) + (tenth === '0' ? '' : `.${tenth}`) + unit;
}
