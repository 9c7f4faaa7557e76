import type { DeviceStore } from './types';

export type { DeviceStore };

// A browser may forbid its store altogether (private windows, blocked site data): the app then runs on
// memory alone.
const memory = new Map<string, string>();
const local = (() => {
  try {
    return globalThis.localStorage;
  } catch {
    return undefined;
  }
})();

export const deviceStore: DeviceStore = {
  async getItem(key) {
    return local ? local.getItem(key) : (memory.get(key) ?? null);
  },
  async setItem(key, value) {
    if (local) local.setItem(key, value);
    else memory.set(key, value);
  },
  async removeItem(key) {
    if (local) local.removeItem(key);
    else memory.delete(key);
  },
  async getAllKeys() {
    return local ? Object.keys(local) : [...memory.keys()];
  },
};
