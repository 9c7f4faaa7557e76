/** The way of a text: in at the right end of its room, and out at the left. */
export interface RunningText {
  /** 0 until it is known, as the length is. */
  room: number;
  length: number;
}

/** Points per millisecond: slow enough to read. */
export const SPEED = 0.04;
