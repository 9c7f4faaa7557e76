const UNITS = ['Byte', 'KB', 'MB', 'GB', 'TB'];

/** A number of bytes as members read it, such as "1.50KB". */
export function sizeText(bytes: number | undefined): string {
  if (!Number.isFinite(bytes)) return '--';
  let size = Number(bytes);
  let unit = 0;
  while (size > 1024 && unit < UNITS.length - 1) {
    size /= 1024;
    unit += 1;
  }
  return `${size.toFixed(2)}${UNITS[unit]}`;
}
