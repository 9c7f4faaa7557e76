/**
 * All that can come of an action that asks the server; it resolves to one of these and never throws. `Data` is what a
 * screen needs of the answer: what belongs to everybody is in the store by then.
 */
export type Outcome<Data = undefined> =
  | { kind: 'done'; data: Data }
  /** The server said no, in its own words where it has any. */
  | { kind: 'refused'; code?: string; message?: string }
  /** No answer came, or none that can be read. */
  | { kind: 'noAnswer' };
