/** "blocked": a browser wants the member to press for it, right before the call. */
export type Opening = 'opened' | 'blocked' | 'failed';
