/*
 * What the oldest browsers that members have (`browserslist` in package.json) lack of what our code and the libraries
 * use. It has to run before everything else. `scripts/checkBrowsers.mjs` finds what is missing here.
 */

/** As the built-in ones are: for-in doesn't see them. */
function add(owner: object, methods: Record<string, (...given: never[]) => unknown>): void {
  for (const [name, value] of Object.entries(methods)) {
    if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
  }
}

function at<Item>(this: ArrayLike<Item>, index: number): Item | undefined {
  const place = Math.trunc(index) || 0;
  return this[place < 0 ? this.length + place : place];
}

type Matches = (value: unknown, index: number, list: readonly unknown[]) => unknown;

function findLastIndex(this: readonly unknown[], matches: Matches, self?: unknown): number {
  let index = this.length - 1;
  while (index >= 0 && !matches.call(self, this[index], index, this)) index -= 1;
  return index;
}

add(Object, {
  hasOwn: (owner: object, name: PropertyKey) => Object.getOwnPropertyDescriptor(owner, name) !== undefined,
});
add(Array.prototype, {
  at,
  findLastIndex,
  findLast(this: readonly unknown[], matches: Matches, self?: unknown) {
    return this[findLastIndex.call(this, matches, self)];
  },
});
add(String.prototype, { at });
add(Object.getPrototypeOf(Uint8Array.prototype), { at });
add(Element.prototype, {
  checkVisibility(this: Element) {
    return this.getClientRects().length > 0;
  },
});
// No iPhone's browser has it.
add(globalThis, {
  requestIdleCallback: (run: () => void) => setTimeout(run, 1),
  cancelIdleCallback: (id: number) => clearTimeout(id),
});
