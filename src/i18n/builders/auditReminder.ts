type Point = (betsNeeded: string, amount: string) => string;

/** How money is written that the server left out: there is nothing to reach at that point. */
const MISSING = '---';

/** Tells a member what is still to be bet before a withdrawal is free of deductions. */
export const auditReminder =
  (heading: string, depositPoint: Point, discountPoint: Point) =>
  (depositBets: string, fee: string, discountBets: string, discount: string): string => {
    const lines = [`${heading}\n`];
    if (depositBets !== MISSING) lines.push(`• ${depositPoint(depositBets, fee)}`);
    if (discountBets !== MISSING) lines.push(`• ${discountPoint(discountBets, discount)}`);
    return lines.join('\n');
  };
