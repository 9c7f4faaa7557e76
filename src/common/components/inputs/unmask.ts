const BULLET = '•';

/** What a masked field shows: a bullet for each character. */
export const mask = (password: string): string => BULLET.repeat([...password].length);

/**
 * The password that a masked field stands for after its text has changed. The bullets at its start stand for as
 * many characters of the old password, all that follows is new. Nobody can see what they take away or where in the
 * word they type, so both begin it anew; what was typed is kept.
 */
export function unmask(shown: string, password: string): string {
  const old = [...password];
  const text = [...shown];
  // Fast fingers are ahead of the field: after it was emptied, its last text still comes in with its bullets.
  if (!old.length) return text.filter((character) => character !== BULLET).join('');
  const end = text.findIndex((character) => character !== BULLET);
  const kept = Math.min(end < 0 ? text.length : end, old.length);
  const typed = text.slice(kept);
  if (kept === old.length) return password + typed.join('');
  if (!typed.length) return '';
  if (typed.includes(BULLET)) return typed.filter((character) => character !== BULLET).join('');
  return [...old.slice(0, kept), ...typed].join('');
}
