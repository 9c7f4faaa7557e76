const two = (part: number) => String(part).padStart(2, '0');

/** A label with the device's time behind it, as it is when the label is drawn. */
export const clockLabel = (label: string, dateMark: '.' | '-') => (): string => {
  const now = new Date();
  const date = [now.getFullYear(), two(now.getMonth() + 1), two(now.getDate())].join(dateMark);
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()].map(two).join(':');
  return `${label}${date} ${time}`;
};
