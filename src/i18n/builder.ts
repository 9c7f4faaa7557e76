type Value = string | number;
/** As many values as the highest place in a text asks for. */
type Values<Place extends number, Found extends Value[] = [], Covered extends number = never> = [
  Exclude<Place, Covered>,
] extends [never]
  ? Found
  : Values<Place, [...Found, Value], Covered | Found['length']>;

/**
 * Makes a text that waits for its caller's values: builder`Refer ${0} friends within ${1} days`. The places are
 * numbered in the order in which callers give the values, so that each language can put them where it needs them.
 */
export function builder<const Places extends number[]>(text: TemplateStringsArray, ...places: Places) {
  const build = (...values: Values<Places[number]>): string =>
    String.raw({ raw: text }, ...places.map((place) => (values as Value[])[place] ?? ''));
  return Object.defineProperty(build, 'length', { value: Math.max(-1, ...places) + 1 });
}
