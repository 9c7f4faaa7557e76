import { ownTexts } from './ownTexts';
import type { SharedTexts } from './types';

const inStore = (store: Storage): SharedTexts => ({
  get: (key) => store.getItem(key),
  set(key, value) {
    try {
      store.setItem(key, value);
    } catch {
      // Full.
    }
  },
  remove: (key) => store.removeItem(key),
  keys: () => Object.keys(store),
  watch(onChange, onLeave) {
    const hear = ({ key, newValue }: StorageEvent) => onChange(key, newValue);
    // A page that is come back to has heard nothing meanwhile.
    const comeBack = () => onChange(null, null);
    addEventListener('storage', hear);
    addEventListener('pageshow', comeBack);
    // Unlike `beforeunload` it comes on phones too, and only when the page really goes.
    addEventListener('pagehide', onLeave);
    return () => {
      removeEventListener('storage', hear);
      removeEventListener('pageshow', comeBack);
      removeEventListener('pagehide', onLeave);
    };
  },
});

function browserTexts(): SharedTexts {
  try {
    return inStore(localStorage);
  } catch {
    return ownTexts();
  }
}

export const sharedTexts = browserTexts();
