type Strength = 'weak' | 'center' | 'strong' | '';

/** What a login password may hold besides letters and digits. */
const PASSWORD_MARKS = '!"#$%\'()*+,\\-./:;<=>?@[\\\\\\]\\^_`{|}~·—‘’“”…、。《》【】！（），：；？￥';

const KINDS = [/[0-9]/, /[a-z]/, /[A-Z]/, new RegExp(`[${PASSWORD_MARKS}]`)];
const ALLOWED = new RegExp(`^[0-9a-zA-Z${PASSWORD_MARKS}]{6,20}$`);

/** Whether the site takes a text as a new login password. */
export const isLoginPassword = (text: string): boolean => ALLOWED.test(text);

/** Rates a login password by how many kinds of characters it mixes; "" for one that the site wouldn't take. */
export function passwordStrength(password: string): Strength {
  if (!isLoginPassword(password)) return '';
  const kinds = KINDS.filter((kind) => kind.test(password)).length;
  return kinds === 1 ? 'weak' : kinds === 2 ? 'center' : 'strong';
}
