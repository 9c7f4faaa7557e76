const GROUPED = /^[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/;

/**
 * A typed amount with nothing in it but digits and a point. Many phones have a comma for it on their number keys; in a
 * pasted "1,000" it only groups the digits.
 */
export function amountText(typed: string): string {
  const text = typed.trim();
  return (GROUPED.test(text) ? text.replaceAll(',', '') : text.replace(',', '.')).replace(/[^\d.]/g, '');
}

/** A point and two digits. */
export function drawAddOn(): string {
  return `.${String(Math.floor(Math.random() * 100)).padStart(2, '0')}`;
}
