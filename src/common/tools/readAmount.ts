import { writesDong } from './formatMoney';

/** Without the marks between groups of digits; nothing where they stand as no language puts them. */
function ungrouped(text: string, mark: string): string | undefined {
  const groups = text.split(mark);
  if (groups.length === 1) return /^\d*$/.test(text) ? text : undefined;
  const last = groups.length - 1;
  // Indian thousands come first, then hundreds of them: 1,00,000.
  const isGrouped = groups.every((group, place) =>
    (place === 0 ? /^[1-9]\d{0,2}$/ : place === last ? /^\d{3}$/ : /^\d{2,3}$/).test(group),
  );
  return isGrouped ? groups.join('') : undefined;
}

const plain = (whole: string | undefined, fraction = ''): string | undefined =>
  whole === undefined ? undefined : (whole.replace(/^0+(?=\d)/, '') || '0') + (fraction && `.${fraction}`);

/** Coins have many decimals, and their point is always the decimal point. */
function readCoins(text: string): string | undefined {
  if (text.includes('.')) {
    const [whole = '', fraction = '', ...more] = text.split('.');
    return more.length || fraction.includes(',') ? undefined : plain(ungrouped(whole, ','), fraction);
  }
  const [whole = '', fraction, ...more] = text.split(',');
  if (fraction === undefined || more.length) return plain(ungrouped(text, ','));
  return fraction.length === 3 && Number(whole) ? undefined : plain(whole, fraction);
}

/**
 * A typed sum in plain digits with a point; nothing where it is none, or could mean another sum as well. Point and comma
 * are each the decimal mark of some members and group the thousands of others: what follows the last one tells.
 */
export function readAmount(typed: string, isCoin = false): string | undefined {
  const text = typed.trim();
  if (!/^[\d.,]*\d[\d.,]*$/.test(text)) return undefined;
  if (isCoin) return readCoins(text);
  const [, whole = text, mark = '', end = ''] = /^(.*)([.,])(\d*)$/.exec(text) ?? [];
  const other = mark === '.' ? ',' : '.';
  if (end.length < 3) return plain(ungrouped(whole, other), end);
  if (!whole.includes(other)) return plain(ungrouped(text, mark));
  // So the site itself writes a million dong.
  return mark === '.' && writesDong() ? plain(ungrouped(text.replace('.', ','), ',')) : undefined;
}
