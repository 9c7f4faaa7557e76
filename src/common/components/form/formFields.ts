import type { TextInputProps } from 'react-native';
import type { AreaCode, BankOption } from '@/api/types';

export type LoginPassword = 'current-password' | 'new-password';

interface Common {
  /** The value's name in the form; no two fields of a form share one. */
  name: string;
  title: string;
  /** The title, when nothing else is said. */
  placeholder?: string;
  maxLength?: number;
  /** Draws the star of a field that must be filled in. */
  isRequired?: boolean;
  /** A value that is known already: shown, sent and not to be edited. */
  fixed?: string;
  /** What the site decides elsewhere: the placeholder tells it. */
  isReadOnly?: boolean;
  /** What a phone or browser may fill in; nothing by itself, but for numbers of phones and codes sent to them. */
  autoComplete?: TextInputProps['autoComplete'];
  /** For fields that not every member needs, or that depend on what was chosen elsewhere in the form. */
  isShown?: boolean | ((values: Readonly<Record<string, string>>) => boolean);
  /** The title stands on a line of its own, for fields with much beside the input. */
  titleAbove?: boolean;
}

interface TextField extends Common {
  kind?: 'text';
  /** Takes all white space out, of pasted texts too. */
  noSpaces?: boolean;
  /** Room for several lines. */
  isLong?: boolean;
  keyboardType?: 'default' | 'email-address' | 'number-pad';
}

export interface HiddenField extends Common {
  kind: 'hidden';
  /** Of the login password only: a password manager would take any other secret for it. */
  autoComplete?: LoginPassword;
  /** An icon tells how strong the password is. */
  isRated?: boolean;
  /** An eye lets the member see what was typed. */
  hasEye?: boolean;
}

/** Keeps digits only. */
interface DigitsField extends Common {
  kind: 'digits';
}

export interface PhoneField extends Common {
  kind: 'phone';
  /** The member chooses among them; the form keeps the choice in `areaCode`. */
  areaCodes?: readonly AreaCode[];
  /** Stands beside the number instead and can't be changed. */
  boundAreaCode?: string;
}

export interface SmsField extends Common {
  kind: 'sms';
  /** The field with the number that the code goes to. */
  phone: string;
  /** A true outcome starts the countdown to the next code. */
  send: (phone: string, areaCode: string) => Promise<boolean>;
  buttonText: string;
  /** How the seconds left are written; "90s" when nothing else is said. */
  countdownText?: (seconds: number) => string;
}

export interface CaptchaField extends Common {
  kind: 'captcha';
  /** Server path of the picture, ready for the time that is put behind it. */
  path: string;
  /** Shows only after the form's `showCaptcha`. */
  isWaiting?: boolean;
  width?: number;
}

export interface ChoiceField extends Common {
  kind: 'choice';
  options: readonly { value: string; label: string }[];
}

/** A choice among so many that the member searches. */
export interface BankField extends Common {
  kind: 'bank';
  options: readonly BankOption[];
}

/** Its value is the day as "YYYY-MM-DD". */
export interface DateField extends Common {
  kind: 'date';
  /** Asks for the time too, and adds it as " HH:mm:ss". */
  hasTime?: boolean;
  minDate?: Date;
  maxDate?: Date;
}

export type FormField =
  | TextField
  | HiddenField
  | DigitsField
  | PhoneField
  | SmsField
  | CaptchaField
  | ChoiceField
  | BankField
  | DateField;

const LONGEST = 100;

export const withoutBlanks = (text: string): string => text.replace(/\s/g, '');

/** What doesn't belong into a field. */
function dirtIn(field: FormField): RegExp | undefined {
  const { kind } = field;
  if (kind === 'phone' || kind === 'digits') return /\D/g;
  return kind === 'sms' || kind === 'captcha' || ('noSpaces' in field && field.noSpaces) ? /\s/g : undefined;
}

/** What the form keeps of a text that was typed or pasted. */
export function cleaned(field: FormField, text: string): string {
  const dirt = dirtIn(field);
  return dirt ? text.replace(dirt, '').slice(0, field.maxLength) : text;
}

/** How much an input takes in. What is cleaned is cut afterwards: a number pasted with blanks would lose its end. */
export const lengthOf = (field: FormField): number =>
  dirtIn(field) ? LONGEST : (field.maxLength ?? LONGEST);
