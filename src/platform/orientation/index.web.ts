/** Browsers refuse a lock outside full screen. */
export const canTurn = false;
export function lockPortrait(): void {}
export function lockLandscape(): void {}
export function unlockOrientation(): void {}
export const holdPortrait = () => () => {};
