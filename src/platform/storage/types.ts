/**
 * The key-value store of the device: one text per key, kept over restarts. A device without room takes no more; what it
 * refuses is there all the same until the app ends.
 */
export interface DeviceStore {
  getItem(key: string): Promise<string | null>;
  /** A text that has to outlive a restart names the keys that make room for it; they stay until the app ends. */
  setItem(key: string, value: string, lessNeeded?: readonly string[]): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  /** Whether the key's last text is only there until the app ends. */
  isRefused(key: string): boolean;
}
