import { keepRefused } from './keepRefused';
import type { DeviceStore } from './types';

export type { DeviceStore };

// A browser may forbid its store altogether (private windows, blocked site data): the app then runs on
// memory alone.
const local = (() => {
  try {
    return globalThis.localStorage;
  } catch {
    return undefined;
  }
})();

const kept = keepRefused({
  getItem: async (key) => local?.getItem(key) ?? null,
  async setItem(key, value) {
    if (!local) throw new Error('the browser keeps nothing');
    local.setItem(key, value);
  },
  removeItem: async (key) => local?.removeItem(key),
  getAllKeys: async () => Object.keys(local ?? {}),
});

// A tab is told only of what others write.
addEventListener('storage', ({ key }) => kept.forget(key));

export const deviceStore: DeviceStore = kept;
