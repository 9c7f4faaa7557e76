type Limit = string | number | undefined;

/** The range that an amount must be in; "" without limits. */
export function limitsText(least: Limit, most: Limit, space = ''): string {
  if (most === undefined) return least === undefined ? '' : `≥${space}${least}`;
  return least === undefined ? `≤${space}${most}` : `${least}${space}~${space}${most}`;
}
