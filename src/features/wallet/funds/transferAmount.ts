/** As typed, with the comma that many number keys have in place of the point. */
export const plainText = (typed: string): string => typed.trim().replace(/,(\d{1,2})$/, '.$1');

/** Why that many diamonds can't be asked for; nothing if they can. */
export function faultOf(typed: string): string | undefined {
  const amount = plainText(typed);
  if (Number(amount) === 0) return '请输入金额';
  if (!/^\d+(\.\d+)?$/.test(amount)) return '请输入正确的金额';
  return /\.\d{3}/.test(amount) ? '仅支持输入至小数点后2位' : undefined;
}
