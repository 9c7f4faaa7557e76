import type { RowPlaces } from './RowPlaces';

/** Rows drawn beyond either edge: by the time the member gets there their pictures have come. */
const AHEAD = 4;
/** In screens: how far from its end a list asks for more. */
const NEAR = 0.1;

interface View {
  top: number;
  height: number;
}

interface Rows {
  count: number;
  places: RowPlaces;
  /** How far down the page they begin; nothing until that is known. */
  start?: number;
}

/** How many rows are drawn at most. */
export const rowsAtOnce = (viewHeight: number, lowest: number) =>
  Math.ceil(viewHeight / lowest) + 1 + 2 * AHEAD;

/** The first row to draw, and the one after the last. */
export function visibleRows(view: View, { count, places, start }: Rows) {
  const within = (row: number) => Math.min(Math.max(row, 0), count);
  // Something else stands above them: half a screen is enough to begin with.
  if (start === undefined) return [0, within(Math.ceil(view.height / 2 / places.lowest))] as const;
  const first = places.rowAt(view.top - start) - AHEAD;
  return [within(first), within(first + rowsAtOnce(view.height, places.lowest))] as const;
}

/** Whether the member has nearly come to the last row. */
export const isNearEnd = (view: View, { count, places, start }: Rows) =>
  start !== undefined && view.top + view.height * (1 + NEAR) >= start + places.topOf(count);
