import { useSyncExternalStore } from 'react';
import { i18n, onLanguageChange } from './i18n';

/** Draws a component again when the language changes; what it looks up with `t` is then in the new one. */
export function useLanguage(): string {
  return useSyncExternalStore(onLanguageChange, () => i18n.language);
}
