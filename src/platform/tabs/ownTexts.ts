import type { SharedTexts } from './types';

/** For an app that has no other tabs, or can't hear of them. */
export function ownTexts(): SharedTexts {
  const texts = new Map<string, string>();
  return {
    get: (key) => texts.get(key) ?? null,
    set: (key, value) => void texts.set(key, value),
    remove: (key) => void texts.delete(key),
    keys: () => [...texts.keys()],
    watch: () => () => {},
  };
}
