import { AppToast } from '@/core/overlay/AppToast';

/** One rule of a form. */
export interface Check<Values> {
  /** Rules of fields that are not always there or not always needed. */
  when?: (values: Values) => unknown;
  fails: (values: Values) => boolean;
  /** What the member then reads. */
  message: string | ((values: Values) => string);
}

/** Tries the rules in order; the first that fails is shown to the member and ends it. */
export function passes<Values>(checks: readonly Check<Values>[], values: Values, seconds = 1.5): boolean {
  const failed = checks.find(({ when, fails }) => (!when || when(values)) && fails(values));
  if (!failed) return true;
  AppToast.error(typeof failed.message === 'function' ? failed.message(values) : failed.message, seconds);
  return false;
}

export const isSixDigits = (text: string): boolean => /^[0-9]{6}$/.test(text);
