import { deviceStore } from '@/platform/storage';
import type { CacheKeys } from './keys';

interface CacheEntry<Data> {
  data: Data;
  /** Lifetime in milliseconds after writing; 0 = for ever. */
  expiryTime: number;
  setDataTimed: number;
}

const SWEEP_EVERY = 60_000;

// Whoever holds the session token is the member: it never reaches the device's plain-text store.
const SECRET_KEYS: ReadonlySet<string> = new Set(['userToken']);
/** Loads again by itself: on a full device it makes room for what guards the gesture lock. */
export const LOADS_AGAIN = ['gameList', 'matchList', 'mainIndex', 'carouse', 'announcement'] as const;

const secrets = new Map<string, string>();

// Reads wait for the writes issued before them, so a caller needn't await a `set` to read it back.
let writes: Promise<unknown> = Promise.resolve();
let sweeper: ReturnType<typeof setInterval> | undefined;

function write(change: () => unknown): Promise<void> {
  // A device that fails must not stop the app.
  const done = writes.then(change).then(
    () => undefined,
    () => undefined,
  );
  writes = done;
  return done;
}

async function readText(key: string): Promise<string | null> {
  await writes;
  if (SECRET_KEYS.has(key)) return secrets.get(key) ?? null;
  return deviceStore.getItem(key).catch(() => null);
}

function removeNow(key: string): Promise<void> {
  secrets.delete(key);
  return deviceStore.removeItem(key);
}

async function storedKeys(): Promise<string[]> {
  const stored = await deviceStore.getAllKeys().catch(() => []);
  return [...new Set([...stored, ...secrets.keys()])];
}

async function allKeys(): Promise<string[]> {
  await writes;
  return storedKeys();
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** A text that isn't ours comes back whole; a record of another kind has no data. */
function dataOf(entry: unknown): unknown {
  return typeof entry === 'string' ? entry : Object(entry).data;
}

/** The small things the app remembers on the device. Expired entries stay readable until the next sweep. */
export const CacheTool = {
  start(): void {
    CacheTool.stop();
    const run = () => {
      sweep().catch(() => undefined);
    };
    run();
    sweeper = setInterval(run, SWEEP_EVERY);
  },

  stop(): void {
    clearInterval(sweeper);
  },

  /**
   * Resolves once stored; a read issued after it sees the new value without waiting for that. `lessNeeded` makes room on
   * a full device.
   */
  set<Key extends keyof CacheKeys>(
    key: Key,
    data: CacheKeys[Key],
    expiryTime = 0,
    lessNeeded?: readonly string[],
  ): Promise<void> {
    const entry: CacheEntry<unknown> = { data, expiryTime, setDataTimed: Date.now() };
    const text = JSON.stringify(entry);
    return write(() => {
      if (SECRET_KEYS.has(key)) secrets.set(key, text);
      else return deviceStore.setItem(key, text, lessNeeded);
    });
  },

  async get<Key extends keyof CacheKeys>(key: Key): Promise<CacheEntry<CacheKeys[Key]> | null> {
    const text = await readText(key);
    return text === null ? null : (parse(text) as CacheEntry<CacheKeys[Key]>);
  },

  async getData<Key extends keyof CacheKeys>(key: Key): Promise<CacheKeys[Key] | null> {
    const text = await readText(key);
    return text === null ? null : (dataOf(parse(text)) as CacheKeys[Key]);
  },

  /** The entries whose key begins with the prefix, all of them for null; with `dataOnly` their data alone. */
  async getAll(prefix: string | null, dataOnly = false): Promise<unknown[]> {
    const keys = (await allKeys()).filter((key) => prefix === null || key.startsWith(prefix));
    return Promise.all(
      keys.map(async (key) => {
        const entry = parse((await readText(key)) ?? 'null');
        const data = dataOnly ? dataOf(entry) : undefined;
        return data === undefined ? entry : data;
      }),
    );
  },

  remove(key: keyof CacheKeys): Promise<void> {
    return write(() => removeNow(key));
  },

  /** Removes what begins with the prefix; without one, all but the "per_" keys. */
  async clearAll(keep: string[] | null = [], prefix?: string): Promise<true> {
    const goes = (key: string) =>
      (prefix ? key.startsWith(prefix) : !key.startsWith('per_')) && !keep?.includes(key);
    // One step of the write queue, so that what is stored right after the call stays.
    await write(async () => Promise.all((await storedKeys()).filter(goes).map(removeNow)));
    return true;
  },

  /** Removes every entry that has no lifetime of its own. */
  async clearPersist(): Promise<void> {
    await removeWhere((entry) => !(Number(entry?.expiryTime) > 0));
  },
};

async function removeWhere(isGone: (entry: CacheEntry<unknown> | undefined) => boolean): Promise<void> {
  const goes = async (key: string) => {
    const text = SECRET_KEYS.has(key) ? secrets.get(key) : await deviceStore.getItem(key);
    if (text == null) return false;
    const entry = parse(text);
    return isGone(typeof entry === 'object' && entry !== null ? (entry as CacheEntry<unknown>) : undefined);
  };
  await Promise.all(
    (await allKeys()).map(async (key) => {
      if (!(await goes(key).catch(() => false))) return;
      // Once more inside the write queue: a newer entry may have taken the old one's place.
      await write(async () => {
        if (await goes(key)) await removeNow(key);
      });
    }),
  );
}

async function sweep(): Promise<void> {
  const now = Date.now();
  await removeWhere((entry) => {
    const lifetime = Number(entry?.expiryTime);
    return lifetime > 0 && now - Number(entry?.setDataTimed) >= lifetime;
  });
}
