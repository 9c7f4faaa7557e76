/** Rows drawn beyond either edge: by the time the member gets there their pictures have come. */
const AHEAD = 4;

interface Rows {
  count: number;
  height: number;
  /** How far down the page they begin; nothing until that is known. */
  start?: number;
}

/** The first row to draw, and the one after the last. */
export function visibleRows(view: { top: number; height: number }, { count, height, start }: Rows) {
  const ahead = start === undefined ? 0 : AHEAD;
  const rowAt = (place: number) => Math.floor((place - (start ?? 0)) / height);
  const within = (row: number) => Math.min(Math.max(row, 0), count);
  return [within(rowAt(view.top) - ahead), within(rowAt(view.top + view.height) + 1 + ahead)] as const;
}
