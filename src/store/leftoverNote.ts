import { CacheTool } from '@/core/cache/CacheTool';
import { textIn } from '@/core/http/read';
import { deviceStore } from '@/platform/storage';

/** A new member's name is known as they typed it, later as the site writes it. */
export const nameOf = (username: string) => username.toLowerCase();

/** The device's note of whose money may be with a provider. It outlives the app. */
export const leftoverNote = {
  /** Some versions wrote a single name, and not as a list. */
  async read(): Promise<string[]> {
    const note: unknown = await CacheTool.getData('inGame');
    return (Array.isArray(note) ? note : [note]).map(textIn).filter(Boolean).map(nameOf);
  },

  async add(username: string): Promise<void> {
    await CacheTool.set('inGame', [...new Set([...(await leftoverNote.read()), username])]);
  },

  write: (names: string[]): Promise<void> => CacheTool.set('inGame', names),

  /** Writes it once more, to learn whether the device keeps it: that may be full, or let nobody write. */
  async isKept(names: string[]): Promise<boolean> {
    await leftoverNote.write(names);
    return !deviceStore.isRefused('inGame');
  },
};
