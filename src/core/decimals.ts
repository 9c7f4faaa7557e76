import Big from 'big.js';

const NUMBER = /^\s*([+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?)(.*)$/is;

function read(value: unknown): { decimal: Big; rest: string } | undefined {
  const [, digits = '', rest = ''] = NUMBER.exec(String(value).replaceAll(',', '')) ?? [];
  // Beyond what a number can hold there is no money, only texts that would fill the memory when written out.
  if (!digits || !Number.isFinite(Number(digits))) return undefined;
  return { decimal: new Big(digits.replace('+', '')), rest };
}

/** The number at the start of the value's text, whatever follows it. */
export function leadingDecimal(value: unknown): Big | undefined {
  return read(value)?.decimal;
}

/** The value as a number, if it is one as a whole; "," may stand between its digits. */
export function toDecimal(value: unknown): Big | undefined {
  const found = read(value);
  return found?.rest.trim() === '' ? found.decimal : undefined;
}

/**
 * A count, a code or a share that the server may write as a number or as a text; nothing where it sent none. Sums are
 * compared as they come from `toDecimal`.
 */
export function figureIn(value: unknown): number | undefined {
  return toDecimal(value)?.toNumber();
}

/**
 * Writes the nearest decimal. Of two equally near ones, the number's binary form decides: 2.675 is held as a
 * little less and gives 2.67. Sums have always been shown so, and members compare them.
 */
export function toFixedNearest(amount: Big, places: number): string {
  const rest = amount.abs().times(`1e${places}`).mod(1);
  const held = new Big(amount.abs().toNumber().toFixed(60));
  const down = rest.eq(0.5) && held.lt(amount.abs());
  return amount.toFixed(places, down ? Big.roundDown : Big.roundHalfUp);
}

/** Writes the value with that many decimals; an exact half goes to the even neighbour. */
export function toFixedBankers(value: number | string, digits: number): string {
  const text = toDecimal(value)?.toFixed(digits, Big.roundHalfEven) ?? 'NaN';
  return /[1-9]/.test(text) ? text : text.replace('-', '');
}

/** Puts a separator between groups of three digits of a whole number. */
export function grouped(whole: string, separator = ','): string {
  return whole.replace(/\B(?=(\d{3})+$)/g, separator);
}

/** The same for a decimal, whose digits behind the point stay as they are. */
export function groupedDecimal(text: string): string {
  const [whole = '', ...fraction] = text.split('.');
  return [grouped(whole), ...fraction].join('.');
}
