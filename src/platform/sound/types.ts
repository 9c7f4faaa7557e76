/** What the bundler gives for a sound file: a number on the phone, an address in the browser. */
export type SoundFile = number | string;

export interface Sound {
  /** From the beginning, also while it still plays. */
  play(): void;
  stop(): void;
}
