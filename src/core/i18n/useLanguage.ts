import { useSyncExternalStore } from 'react';
import { i18n, onTextsChange, textsEdition } from './i18n';

/** Draws a component again when its texts have changed, with the language or because more of them arrived. */
export function useLanguage(): string {
  useSyncExternalStore(onTextsChange, textsEdition);
  return i18n.language;
}
