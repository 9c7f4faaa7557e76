/*
 * Describes a browser in the same shape as a phone. The id is settled while the module loads, so
 * `ready` is resolved from the start.
 */
import { settings } from '../settings';
import type { Device } from './types';

export type { Device };

const STORE_KEY = 'per_deviceId';

/** A browser has no id of its own: one is drawn once and kept. */
function browserId(): string {
  // Parts are not padded: 10 gives "a", so the length varies up to 32 digits.
  const made = () =>
    Array.from(crypto.getRandomValues(new Uint32Array(4)), (part) => part.toString(16)).join('');
  try {
    const kept = localStorage.getItem(STORE_KEY) ?? made();
    localStorage.setItem(STORE_KEY, kept);
    return kept;
  } catch {
    // Where storage throws, the id lasts until the page is loaded again.
    return made();
  }
}

const id = browserId();

export const device: Device = {
  platform: 'web',
  uniqueId: () => id,
  ready: Promise.resolve(),
  name: '',
  modelId: '',
  brand: 'browser',
  model: 'browser',
  systemVersion: '',
  appVersion: settings.appVersion,
  buildNumber: settings.appBuild,
  hasNotch: false,
  locale: navigator.language,
};
