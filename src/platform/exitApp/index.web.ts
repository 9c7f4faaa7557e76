/** A page closes with its window, which belongs to the member. */
export function exitApp(): void {}
