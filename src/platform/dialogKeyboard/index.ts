import type { DialogRef } from './types';

/** On a phone the screen reader follows what can be reached; no keyboard goes from dialog to dialog. */
export const useDialogKeyboard = (_isOpen?: boolean): DialogRef => undefined;
