export interface WheelScroll {
  itemHeight: number;
  /** The space above the first row. */
  padding: number;
  onRest: (offset: number) => void;
}
