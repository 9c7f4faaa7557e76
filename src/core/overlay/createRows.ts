/** Rows that views share: each takes the first free one and gives it back, so that none covers another. */
export function createRows() {
  const taken = new Set<number>();
  return () => {
    let row = 0;
    while (taken.has(row)) row += 1;
    taken.add(row);
    return {
      row,
      free: () => {
        taken.delete(row);
      },
    };
  };
}
