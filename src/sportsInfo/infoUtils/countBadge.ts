/** A count for a badge that has room for two digits. */
export const countBadge = (count: number): string => (count > 99 ? '99+' : String(count));
