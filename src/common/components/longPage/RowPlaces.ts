/** Where the rows of a list stand. One that hasn't been measured counts as high as the others are on average. */
export class RowPlaces {
  private readonly heights: (number | undefined)[] = [];
  private sum = 0;
  private measured = 0;

  constructor(readonly lowest: number) {}

  private get usual(): number {
    return this.measured ? this.sum / this.measured : this.lowest;
  }

  /** How far below the list's beginning a row begins. */
  topOf(row: number): number {
    let top = Math.max(0, row - this.heights.length) * this.usual;
    for (const height of this.heights.slice(0, row)) top += height ?? this.usual;
    return top;
  }

  /** The row that stands so far below the beginning; past either end, the one that would. */
  rowAt(place: number): number {
    let rest = place;
    for (let row = 0; row < this.heights.length && rest >= 0; row += 1) {
      const height = this.heights[row] ?? this.usual;
      if (rest < height) return row;
      rest -= height;
    }
    return (rest < 0 ? 0 : this.heights.length) + Math.floor(rest / this.usual);
  }

  /** Takes a row's height, and says whether that is news. */
  measure(row: number, height: number): boolean {
    const before = this.heights[row];
    // Phones round to whole pixels. A browser measures nothing that it doesn't show.
    if (height < this.lowest - 1 || Math.abs(height - (before ?? 0)) < 0.5) return false;
    if (before === undefined) this.measured += 1;
    this.sum += height - (before ?? 0);
    this.heights[row] = height;
    return true;
  }
}
