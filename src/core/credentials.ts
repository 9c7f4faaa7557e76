import { settings } from '@/platform/settings';
import { deviceStore } from '@/platform/storage';
import { CacheTool, LOADS_AGAIN } from './cache/CacheTool';
import { type CacheKeys, keyNames, type LockTries } from './cache/keys';
import { textIn } from './http/read';
import { session } from './session';

/**
 * The one module that knows the remembered name and passwords and the gesture locks. Secrets reach the device
 * only encrypted; without the build's passphrase none is kept. How to use it:
 *
 * - Sign-in page: `remembered()` fills the form, `keep` notes who has signed in.
 * - After a changed or reset password: `dropPasswordsOf(name)`.
 * - Logout: give the cache clear the keys of `keysKeptAtLogout()`, asked before it, and write nothing back. Any
 *   other clear is given those of `lockEntries()`: a lock goes only when its member takes it off.
 * - Gesture lock: `hold` says whose session it is. Until that ends, `hasLock`, `setLock` and `removeLock` are about
 *   this member; a drawn pattern goes to `tryPattern`, the password of a member who forgot it to `tryPassword`. Both
 *   count on the device, so that a restart gives no new tries. The password to compare with is in memory only.
 * - Account check: `refused` holds the attempt that the panel repeats; it lives in memory only.
 */
export const credentials = {
  /** The attempt that the site refused until the member proves more. Gone with the next finished sign-in. */
  refused: undefined as SignInAttempt | undefined,

  /** The token of a social account that somebody has signed in to with nothing on the phone to help them. */
  proof: undefined as string | undefined,

  /** Without a passphrase the build can keep neither a password nor a pattern: it offers neither. */
  get canKeepSecrets(): boolean {
    return Boolean(settings.cipherPassphrase);
  },

  /** What the member who signed in last typed for a name, "" when there is none. */
  async username(): Promise<string> {
    // Earlier versions kept a name of digits as a number.
    return textIn(await CacheTool.getData('username'));
  },

  async rememberName(username: string): Promise<void> {
    if (username) await CacheTool.set('username', username);
  },

  async hasPassword(): Promise<boolean> {
    return Boolean(await CacheTool.getData('password'));
  },

  async remembered(): Promise<{ username: string; password: string }> {
    const [username, password] = await Promise.all([
      credentials.username(),
      // Without the code that reads it the member types it, as if none were kept.
      readSecret('password').catch(() => ''),
    ]);
    return { username, password };
  },

  /** What the app signs in with by itself when it opens. Nothing after a logout, though the form is still filled in. */
  async forReturn(): Promise<SignInAttempt | undefined> {
    if (!(await CacheTool.getData('isRemPwd'))) return undefined;
    const { username, password } = await credentials.remembered();
    return username && password ? { username, password, keepPwd: true } : undefined;
  },

  /** The site has refused that: it isn't sent again until somebody signs in by hand. The form is still filled in. */
  async endReturn(): Promise<void> {
    await CacheTool.remove('isRemPwd');
  },

  /** Notes who has signed in. Whatever an earlier member left and this one doesn't replace goes. */
  async keep({ username, password, keepPwd = false }: KeptSignIn): Promise<void> {
    credentials.refused = undefined;
    if (username) await CacheTool.set('username', username);
    const secret = keepPwd && password ? await encrypt(password) : undefined;
    await keepOrRemove('password', secret);
    await keepOrRemove('isRemPwd', Boolean(secret) || undefined);
  },

  /**
   * Notes whose session has begun, by the name in the member's own record, until it ends; with the password they came
   * in by, for the case that they forget their gesture. `typed` is the name that they gave: earlier versions kept the
   * lock under it.
   */
  async hold(username: string, { password = '', typed = '' }: { password?: string; typed?: string } = {}) {
    here = { username, password };
    session.keep(() => {
      here = NOBODY;
    });
    if (!typed || isSame(typed, username) || (await locksOf(username)).length) return;
    for (const key of await locksOf(typed)) {
      const secret = await CacheTool.getData(key);
      // Where the device takes no more, it keeps the one that it has.
      if (!secret || (await storeLock(lockKey(username), secret))) await CacheTool.remove(key);
    }
  },

  /** Nobody is signed in by a remembered password any more. */
  async forgetPassword(): Promise<void> {
    await CacheTool.remove('isRemPwd');
    await CacheTool.remove('password');
  },

  /** The member has another password now; those of other members stay. */
  async dropPasswordsOf(username: string): Promise<void> {
    if (isSame(here.username, username)) here.password = '';
    if (isSame(await credentials.username(), username)) await credentials.forgetPassword();
  },

  /** What outlives a logout. The remembered password does, the choice to remember the next one doesn't. */
  async keysKeptAtLogout(): Promise<string[]> {
    const isRemembered = await CacheTool.getData('isRemPwd');
    return ['username', ...(isRemembered ? ['password'] : []), ...(await credentials.lockEntries())];
  },

  /** Everybody's locks, and the tries that were spent on them. */
  async lockEntries(): Promise<string[]> {
    return ['lockTries', STAMP, ...(await lockKeys())];
  },

  /** Whether the device keeps a gesture lock, whoever's: at the sign-in nobody is here yet. */
  async keepsLock(): Promise<boolean> {
    return credentials.canKeepSecrets && (await lockKeys()).length > 0;
  },

  /** Whether the member who is here has a gesture lock. One that this build can't read would shut them out for good. */
  async hasLock(): Promise<boolean> {
    return credentials.canKeepSecrets && (await locksOf(here.username)).length > 0;
  },

  /** False when it could not be stored: nobody's name is known, or the build can't encrypt. */
  async setLock(pattern: string): Promise<boolean> {
    const { username } = here;
    const secret = await encrypt(pattern);
    if (!username || !secret) return false;
    const [old] = await locksOf(username);
    const key = old ?? lockKey(username);
    // A first lock that is gone at the next start would leave the app open to whoever holds the phone then.
    if (!(await storeLock(key, secret)) && !old) {
      await CacheTool.remove(key);
      return false;
    }
    await clearTries(username);
    return true;
  },

  async removeLock(): Promise<void> {
    for (const key of await locksOf(here.username)) await CacheTool.remove(key);
  },

  /** Nobody's pattern is compared during a lock-out; it then counts as wrong with no tries left. */
  async tryPattern(pattern: string): Promise<LockTry> {
    const { username } = here;
    const since = Number(await deviceStore.getItem(STAMP));
    // A clock that was set back must not lock the member out for longer.
    if (since && Math.abs(Date.now() - since) <= LOCK_OUT) return { isRight: false, triesLeft: 0 };
    if (since) {
      await countTries(username, { pattern: 0 });
      await deviceStore.removeItem(STAMP);
    }
    const [key] = await locksOf(username);
    const stored = key ? await readSecret(key) : '';
    const answer = await judge(username, 'pattern', pattern, stored);
    if (answer.triesLeft === 0) await deviceStore.setItem(STAMP, String(Date.now()), LOADS_AGAIN);
    return answer;
  },

  /** The last wrong try also forgets the passwords: the sign-in page that follows must not fill them in. */
  async tryPassword(password: string): Promise<LockTry> {
    const { username } = here;
    const answer = await judge(username, 'password', password, here.password);
    if (answer.triesLeft === 0) {
      await credentials.forgetPassword();
      here.password = '';
      await countTries(username, { password: 0, isSpent: true });
    }
    return answer;
  },

  /**
   * Whether somebody has run out of tries at a password, and has not passed their lock since; by default anybody. Who
   * never had one can only prove by their account elsewhere that they are the member.
   */
  async isSpent(username?: string): Promise<boolean> {
    const all = await triesOf();
    return username === undefined
      ? Object.values(all).some(({ isSpent }) => isSpent)
      : Boolean(all[username.toLowerCase()]?.isSpent);
  },
};

/** What a member signs in with: a name and password, or a social account's token. */
export interface SignInAttempt {
  username?: string;
  password?: string;
  tpType?: string;
  tpToken?: string;
  keepPwd: boolean;
}

export interface KeptSignIn {
  username: string;
  /** Absent when no password was used. */
  password?: string;
  /** The member wants the password remembered. */
  keepPwd?: boolean;
}

interface LockTry {
  isRight: boolean;
  triesLeft: number;
}

const TRIES = 5;
const LOCK_OUT = 30_000;
/** Milliseconds as plain text. */
const STAMP = 'LumasetGesturePsw_Wrong_Timestamp';

/** How all that is encrypted begins. */
const ENCRYPTED = 'U2FsdGVkX1';

type LockKey = `gesture_${string}`;
type SecretKey = 'password' | LockKey;

/** Whose session it is. */
const NOBODY = { username: '', password: '' };
let here = NOBODY;

/** Sites take a name in any case, and whoever writes it in another must not get past the lock. */
const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** Installed apps hold the lock under the bare name; only names that the app itself uses get a prefix. */
function lockKey(username: string): LockKey {
  const clashes = Object.hasOwn(keyNames, username) || /^(per|gesture)_/.test(username);
  return (clashes ? `gesture_${username}` : username) as LockKey;
}

/** Resolves to whether the device keeps it over a restart. */
async function storeLock(key: LockKey, secret: string): Promise<boolean> {
  await CacheTool.set(key, secret, 0, LOADS_AGAIN);
  return !deviceStore.isRefused(key);
}

/** Where locks stand on the device, whoever's: what is encrypted and nothing else that the app knows. */
async function lockKeys(): Promise<LockKey[]> {
  const others = (await deviceStore.getAllKeys()).filter(
    (key) => !Object.hasOwn(keyNames, key) && !key.startsWith('per_'),
  ) as LockKey[];
  const entries = await Promise.all(others.map((key) => CacheTool.getData(key)));
  return others.filter((_, index) => textIn(entries[index]).startsWith(ENCRYPTED));
}

/** Where a member's lock stands; the spelling given comes first. */
async function locksOf(username: string): Promise<LockKey[]> {
  const isOwn = (key: string) =>
    [key, key.replace('gesture_', '')].some((name) => isSame(name, username) && lockKey(name) === key);
  const exact = lockKey(username);
  const found = username ? (await lockKeys()).filter(isOwn) : [];
  return found.sort((one, other) => Number(other === exact) - Number(one === exact));
}

/** Loaded on first use: the start of the app needs no cipher. */
async function cipher() {
  const { CryptoTool } = await import('./tools/CryptoTool');
  return CryptoTool.AES;
}

async function encrypt(text: string): Promise<string | undefined> {
  try {
    return (await cipher()).encode(text);
  } catch {
    return undefined;
  }
}

/**
 * "" when nothing is stored or another build's passphrase encrypted it. Rejects when the cipher can't be loaded: that
 * must not count as a wrong try.
 */
async function readSecret(key: SecretKey): Promise<string> {
  const secret = await CacheTool.getData(key);
  if (!secret) return '';
  const AES = await cipher();
  try {
    return AES.decode(secret);
  } catch {
    return '';
  }
}

async function keepOrRemove<Key extends 'password' | 'isRemPwd'>(
  key: Key,
  value: CacheKeys[Key] | undefined,
): Promise<void> {
  await (value === undefined ? CacheTool.remove(key) : CacheTool.set(key, value));
}

async function triesOf(): Promise<Record<string, LockTries>> {
  return { ...(await CacheTool.getData('lockTries')) };
}

async function countTries(username: string, change: Partial<LockTries>): Promise<void> {
  const all = await triesOf();
  const name = username.toLowerCase();
  const tries = { ...all, [name]: { pattern: 0, password: 0, ...all[name], ...change } };
  await CacheTool.set('lockTries', tries, 0, LOADS_AGAIN);
}

/** Whoever gets either right has proved to be the member: their counts start afresh, and nobody else's. */
async function clearTries(username: string): Promise<void> {
  const { [username.toLowerCase()]: own, ...others } = await triesOf();
  await CacheTool.set('lockTries', others);
  if (own && own.pattern >= TRIES) await deviceStore.removeItem(STAMP);
}

async function judge(
  username: string,
  kind: 'pattern' | 'password',
  given: string,
  stored: string,
): Promise<LockTry> {
  if (stored && given === stored) {
    await clearTries(username);
    return { isRight: true, triesLeft: TRIES };
  }
  const wrong = ((await triesOf())[username.toLowerCase()]?.[kind] ?? 0) + 1;
  await countTries(username, { [kind]: wrong });
  return { isRight: false, triesLeft: Math.max(0, TRIES - wrong) };
}
