const DAYS = ['日', '一', '二', '三', '四', '五', '六'];

/** A weekday's name, long or short; 0 is Sunday. */
export function getDays(weekday: number | string, style = 'XXX'): string {
  const day = DAYS[Number(weekday)];
  return day ? (style === 'XXX' ? '星期' : '周') + day : '';
}
