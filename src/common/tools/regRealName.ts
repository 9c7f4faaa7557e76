/** Whether a text can be somebody's real name. */
export function regRealName(name: string): boolean {
  return name.length >= 2 && name.length <= 50;
}
