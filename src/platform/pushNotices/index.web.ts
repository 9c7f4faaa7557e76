/** Push notices reach phones only. */
export function setPushAlias(_alias: string): void {}
