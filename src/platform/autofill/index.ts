import { Platform } from 'react-native';

/** For browsers alone: they fill in without a word. */
export const hideEyes = (_isWanted: boolean): void => {};

/** Nobody types more at once. */
const TYPED = 2;

/**
 * Whether a browser or a password manager has filled in the field by itself, and nobody has changed it since. Android
 * doesn't tell, but `added`, the number of characters that have come at once, does. An iPhone first looks who is there.
 */
export const isAutofilled = (_field: unknown, added = 0): boolean =>
  Platform.OS === 'android' && added > TYPED;
