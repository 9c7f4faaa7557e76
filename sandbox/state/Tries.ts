const MOST = 5;
const PAUSE = 30 * 60_000;

/** Counts wrong passwords in a row; after the fifth nobody may try for half an hour. */
export class Tries {
  private wrong = 0;
  private lockedUntil = 0;

  get left(): number {
    if (this.lockedUntil && this.lockedUntil < Date.now()) this.reset();
    return MOST - this.wrong;
  }

  miss(): void {
    this.wrong += 1;
    if (this.wrong >= MOST) this.lockedUntil = Date.now() + PAUSE;
  }

  reset(): void {
    this.wrong = 0;
    this.lockedUntil = 0;
  }
}
