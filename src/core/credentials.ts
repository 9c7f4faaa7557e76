import { deviceStore } from '@/platform/storage';
import { CacheTool } from './cache/CacheTool';
import { type CacheKeys, keyNames } from './cache/keys';
import { session } from './session';

/**
 * The one module that knows the remembered name and passwords and the gesture lock. Secrets reach the device
 * only encrypted; without the build's passphrase none is kept. How to use it:
 *
 * - Sign-in page: `remembered()` fills the form. Every finished sign-in calls `keep`.
 * - After a changed or reset password: `dropPasswordsOf(name)`.
 * - Logout: give the cache clear the keys of `keysKeptAtLogout()`, asked before it, and write nothing back.
 * - Gesture lock: `hasLock`, `setLock`, `removeLock`; a drawn pattern goes to `tryPattern`, the password of a
 *   member who forgot it to `tryPassword`. Both count on the device, so that a restart gives no new tries.
 *   The password to compare with is in memory only, and goes with the session.
 * - Account check: `refused` holds the attempt that the panel repeats; it lives in memory only.
 */
export const credentials = {
  /** The attempt that the site refused until the member proves more. Gone with the next finished sign-in. */
  refused: undefined as SignInAttempt | undefined,

  /** The name of the member who signed in last, "" when there is none. */
  async username(): Promise<string> {
    return (await CacheTool.getData('username')) || '';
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

  /** Notes who has signed in. Whatever an earlier member left and this one doesn't replace goes. */
  async keep({ username, password, keepPwd = false }: KeptSignIn): Promise<void> {
    credentials.refused = undefined;
    credentials.hold(password);
    if (username) await CacheTool.set('username', username);
    const secret = keepPwd && password ? await encrypt(password) : undefined;
    await keepOrRemove('password', secret);
    await keepOrRemove('isRemPwd', Boolean(secret) || undefined);
  },

  /** Holds what the member came in with until their session ends, for the case that they forget their gesture. */
  hold(password = ''): void {
    heldPassword = password;
    session.keep(() => {
      heldPassword = '';
    });
  },

  /** Nobody is signed in by a remembered password any more. */
  async forgetPassword(): Promise<void> {
    await CacheTool.remove('isRemPwd');
    await CacheTool.remove('password');
  },

  /** The member has another password now; those of other members stay. */
  async dropPasswordsOf(username: string): Promise<void> {
    const kept = await credentials.username();
    if (kept.toLowerCase() !== username.toLowerCase()) return;
    await credentials.forgetPassword();
    heldPassword = '';
  },

  /** What outlives a logout. The remembered password does, the choice to remember the next one doesn't. */
  async keysKeptAtLogout(): Promise<string[]> {
    const locks = await lockKeys(await credentials.username());
    const isRemembered = await CacheTool.getData('isRemPwd');
    return ['username', 'lockTries', STAMP, ...locks, ...(isRemembered ? ['password'] : [])];
  },

  /** Whether the member who signed in last has a gesture lock. */
  async hasLock(): Promise<boolean> {
    return (await lockKeys(await credentials.username())).length > 0;
  },

  /** False when it could not be stored: no name is known, or the build can't encrypt. */
  async setLock(pattern: string, signedInName = ''): Promise<boolean> {
    const username = (await credentials.username()) || signedInName;
    const secret = await encrypt(pattern);
    if (!username || !secret) return false;
    await credentials.rememberName(username);
    const [key = lockKey(username)] = await lockKeys(username);
    await CacheTool.set(key, secret);
    await clearTries();
    return true;
  },

  async removeLock(): Promise<void> {
    for (const key of await lockKeys(await credentials.username())) await CacheTool.remove(key);
  },

  /** Nobody's pattern is compared during a lock-out; it then counts as wrong with no tries left. */
  async tryPattern(pattern: string): Promise<LockTry> {
    const since = Number(await deviceStore.getItem(STAMP));
    // A clock that was set back must not lock the member out for longer.
    if (since && Math.abs(Date.now() - since) <= LOCK_OUT) return { isRight: false, triesLeft: 0 };
    if (since) {
      await countTries('pattern', 0);
      await deviceStore.removeItem(STAMP);
    }
    const [key] = await lockKeys(await credentials.username());
    const stored = key ? await readSecret(key) : '';
    const answer = await judge('pattern', pattern, stored);
    if (answer.triesLeft === 0) await deviceStore.setItem(STAMP, String(Date.now()));
    return answer;
  },

  /** The last wrong try also forgets the passwords: the sign-in page that follows must not fill them in. */
  async tryPassword(password: string): Promise<LockTry> {
    const answer = await judge('password', password, heldPassword);
    if (answer.triesLeft === 0) {
      await credentials.forgetPassword();
      heldPassword = '';
      await countTries('password', 0);
    }
    return answer;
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

type LockKey = `gesture_${string}`;
type SecretKey = 'password' | LockKey;

let heldPassword = '';

/** Installed apps hold the lock under the bare name; only names that the app itself uses get a prefix. */
function lockKey(username: string): LockKey {
  const clashes = Object.hasOwn(keyNames, username) || /^(per|gesture)_/.test(username);
  return (clashes ? `gesture_${username}` : username) as LockKey;
}

/**
 * Where a member's lock stands on the device. Sites take a name in any case, and whoever writes it in another must
 * not get past the lock; the spelling given comes first.
 */
async function lockKeys(username: string): Promise<LockKey[]> {
  const isOwn = (key: string) =>
    [key, key.replace('gesture_', '')].some(
      (name) => name.toLowerCase() === username.toLowerCase() && lockKey(name) === key,
    );
  const found = username ? (await deviceStore.getAllKeys()).filter(isOwn) : [];
  const exact = lockKey(username);
  return (found as LockKey[]).sort((one, other) => Number(other === exact) - Number(one === exact));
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

async function countTries(kind: 'pattern' | 'password', wrong: number): Promise<void> {
  const tries = (await CacheTool.getData('lockTries')) ?? { pattern: 0, password: 0 };
  await CacheTool.set('lockTries', { ...tries, [kind]: wrong });
}

/** Whoever gets either right has proved to be the member: both counts start afresh. */
async function clearTries(): Promise<void> {
  await CacheTool.remove('lockTries');
  await deviceStore.removeItem(STAMP);
}

async function judge(kind: 'pattern' | 'password', given: string, stored: string): Promise<LockTry> {
  if (stored && given === stored) {
    await clearTries();
    return { isRight: true, triesLeft: TRIES };
  }
  const wrong = ((await CacheTool.getData('lockTries'))?.[kind] ?? 0) + 1;
  await countTries(kind, wrong);
  return { isRight: false, triesLeft: Math.max(0, TRIES - wrong) };
}
