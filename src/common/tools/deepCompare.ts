/**
 * Compares values in depth by walking both sides together. Each level passes down the objects
 * above it, so a value that holds itself ends the walk as unequal instead of recursing without
 * end.
 */
type Fields = Record<PropertyKey, unknown>;

/**
 * Two dates have no enumerable keys, so by keys alone different days would be equal.
 */
const TOLD_BY_TEXT = [Function, Date, RegExp, String, Number];

/** Whether all values equal the first, in depth. A value that holds itself equals nothing but itself. */
export function deepCompare(first?: unknown, ...others: unknown[]): boolean {
  return others.every((other) => areEqual(first, other, [], []));
}

function areEqual(a: unknown, b: unknown, above: unknown[], aboveOther: unknown[]): boolean {
  // Object.is lets NaN equal NaN, and === lets 0 equal -0.
  if (Object.is(a, b) || a === b) return true;
  if (!(a instanceof Object && b instanceof Object)) return false;
  if (Object.getPrototypeOf(a) !== Object.getPrototypeOf(b)) return false;
  if (TOLD_BY_TEXT.some((kind) => a instanceof kind)) return String(a) === String(b);
  if (above.includes(a) || aboveOther.includes(b)) return false;
  const [left, right] = [a as Fields, b as Fields];
  const keys = Object.keys(left);
  return (
    keys.length === Object.keys(right).length &&
    keys.every(
      (key) =>
        Object.hasOwn(right, key) && areEqual(left[key], right[key], [...above, a], [...aboveOther, b]),
    )
  );
}
