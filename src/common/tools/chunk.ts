/** Cuts a list into runs of `size`; the last may be shorter. */
export function chunk<Item>(list: readonly Item[], size = 3): Item[][] {
  const runs = Math.ceil(list.length / size);
  return Array.from({ length: runs }, (_, run) => list.slice(run * size, (run + 1) * size));
}
