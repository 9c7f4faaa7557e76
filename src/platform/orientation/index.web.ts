/** Browsers refuse a lock outside full screen. */
export function lockPortrait(): void {}
