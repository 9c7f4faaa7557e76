/** Rows drawn beyond either edge: by the time the member gets there their pictures have come. */
const AHEAD = 4;

interface Rows {
  count: number;
  height: number;
  /** How far down the page they begin; nothing until that is known. */
  start?: number;
}

/** How many rows are drawn at most. */
export const rowsAtOnce = (viewHeight: number, rowHeight: number) =>
  Math.ceil(viewHeight / rowHeight) + 1 + 2 * AHEAD;

/** The first row to draw, and the one after the last. */
export function visibleRows(view: { top: number; height: number }, { count, height, start }: Rows) {
  const within = (row: number) => Math.min(Math.max(row, 0), count);
  // Something else stands above them: half a screen is enough to begin with.
  if (start === undefined) return [0, within(Math.ceil(view.height / 2 / height))] as const;
  const first = Math.floor((view.top - start) / height) - AHEAD;
  return [within(first), within(first + rowsAtOnce(view.height, height))] as const;
}
