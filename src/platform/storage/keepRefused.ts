import type { DeviceStore } from './types';

interface Store extends DeviceStore {
  /** Somebody else has written to the device: at this key, or all over it. What is held there is out of date. */
  forget(key: string | null): void;
}

/** Holds in memory what a device without room refuses, until the app ends or the device takes it. */
export function keepRefused(device: Omit<DeviceStore, 'isRefused'>): Store {
  /** What the device hasn't got yet; null is to be removed from it. */
  const held = new Map<string, { text: string | null }>();
  const write = async (key: string, text: string | null) => {
    const entry = { text };
    held.set(key, entry);
    try {
      await (text === null ? device.removeItem(key) : device.setItem(key, text));
      if (held.get(key) === entry) held.delete(key);
    } catch {}
  };
  /** The app goes on with it, but the device doesn't keep it. */
  const moveToMemory = async (key: string) => {
    const text = await device.getItem(key).catch(() => null);
    if (text === null) return;
    if (!held.has(key)) held.set(key, { text });
    await device.removeItem(key).catch(() => undefined);
  };
  return {
    async getItem(key) {
      const entry = held.get(key);
      return entry ? entry.text : device.getItem(key);
    },
    async setItem(key, text, lessNeeded = []) {
      await write(key, text);
      if (!lessNeeded.length || held.get(key)?.text !== text) return;
      await Promise.all(lessNeeded.map(moveToMemory));
      if (held.get(key)?.text === text) await write(key, text);
    },
    removeItem: (key) => write(key, null),
    async getAllKeys() {
      const stored = await device.getAllKeys().catch(() => []);
      return [...new Set([...stored, ...held.keys()])].filter((key) => held.get(key)?.text !== null);
    },
    isRefused: (key) => held.has(key),
    forget(key) {
      if (key === null) held.clear();
      else held.delete(key);
    },
  };
}
