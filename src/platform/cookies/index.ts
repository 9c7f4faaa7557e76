/*
 * Keeps cookies by host in one record, which is loaded from the device store on first use and
 * written back after a change. absorb takes a Set-Cookie text apart and stores or deletes what it
 * names; header joins a host's cookies into the text for a request. Reads and changes work on the
 * same loaded object, so a cookie counts even if saving it failed. get and getAll look at the
 * address last given to setBaseUrl.
 */
import { hostOf } from '../hostOf';
import { deviceStore } from '../storage';
import type { CookieJar } from './types';

export type { CookieJar };

/**
 * Host, then cookie name, then value. No expiry is kept, so a date counts only at the moment the
 * cookie arrives.
 */
type Jar = Record<string, Record<string, string>>;

const STORE_KEY = 'cookieJar';

/**
 * The index is the month as Date.UTC counts it, with January as 0.
 */
const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** Older servers write "31-Dec-37". The phone's own parser takes that for a day of the year 37, or for none. */
function expiryOf(text: string): number {
  const [, day, month = '', digits, ...clock] =
    /(\d{1,2})[ -]([a-z]{3})[a-z]*[ -](\d{2,4}) (\d{1,2}):(\d{1,2}):(\d{1,2})/i.exec(text) ?? [];
  const [hour = 0, minute, second] = clock.map(Number);
  const year = Number(digits);
  // 37 becomes 2037 and 70 becomes 1970; a year with four digits, such as 2099, gets nothing
  // added.
  const century = year < 70 ? 2000 : year < 100 ? 1900 : 0;
  // Text without a date leaves day and year undefined, which makes the result NaN. No comparison
  // with NaN holds, so such a cookie isn't taken for expired.
  return Date.UTC(century + year, MONTHS.indexOf(month.toLowerCase()), Number(day), hour, minute, second);
}

/** Several cookies arrive joined by commas; the comma inside an expiry date has no "name=" behind it. */
function parseSetCookie(text: string): { name: string; value: string; gone: boolean }[] {
  // In "SID=a; Expires=Wed, 21 Oct 2099 07:28:00 GMT, lang=zh" only the second comma splits.
  return text.split(/,(?=\s*[^;,=\s]+=)/).flatMap((part) => {
    const [pair = '', ...attributes] = part.split(';');
    // Only the first equals sign parts name and value: "SID=a=b" gives SID and "a=b".
    const equals = pair.indexOf('=');
    // -1 means no equals sign, 0 an empty name; neither makes a cookie.
    if (equals < 1) return [];
    const rules = new Map(
      attributes.map((attribute) => {
        const [name = '', ...value] = attribute.split('=');
        return [name.trim().toLowerCase(), value.join('=').trim()] as const;
      }),
    );
    const maxAge = rules.get('max-age');
    // Max-Age decides alone where it is given; Expires is read only without it.
    const gone =
      maxAge === undefined ? expiryOf(rules.get('expires') ?? '') <= Date.now() : Number(maxAge) <= 0;
    return [{ name: pair.slice(0, equals).trim(), value: pair.slice(equals + 1).trim(), gone }];
  });
}

/** No request goes out without the jar: whatever else stands in its place is passed over, host by host. */
function readJar(text: string | null): Jar {
  const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);
  try {
    // A stored null makes Object.entries throw and ends in the catch; 17 has no entries, and the 1
    // in [1] is filtered out.
    return Object.fromEntries(
      Object.entries<Jar[string]>(JSON.parse(text ?? '{}')).filter(([, own]) => isRecord(own)),
    );
  } catch {
    return {};
  }
}

export function createJar(): CookieJar {
  let loading: Promise<Jar> | undefined;
  let current = '';

  const load = () => {
    // Keeps the promise, not its result, so calls that come during loading get the same object;
    // with two, each save would drop the other's cookies. A failed read starts an empty jar.
    loading ??= deviceStore.getItem(STORE_KEY).then(readJar, () => ({}));
    return loading;
  };
  // A full device store must not fail the request that brought the cookie.
  const save = (jar: Jar) => deviceStore.setItem(STORE_KEY, JSON.stringify(jar)).catch(() => undefined);
  // No await stands between finding the host's record and editing it, so overlapping changes add
  // up in the shared object.
  const change = async (address: string, edit: (own: Record<string, string>) => void) => {
    const jar = await load();
    const host = hostOf(address) ?? '';
    jar[host] ??= {};
    edit(jar[host]);
    await save(jar);
  };
  const at = async (address: string) => (await load())[hostOf(address) ?? ''] ?? {};

  return {
    isShared: false,
    set: ({ name, value }, address) =>
      change(address, (own) => {
        own[name] = value;
      }),
    get: async (name) => (await at(current))[name],
    // Deletes the name under every host, not just the current one.
    remove: async (name) => {
      const jar = await load();
      for (const own of Object.values(jar)) delete own[name];
      await save(jar);
    },
    // A copy, so the caller can't change the jar past save.
    getAll: async () => ({ ...(await at(current)) }),
    copyToNewBaseUrl: async (address, _keep, oldAddress) => {
      const old = await at(oldAddress);
      // Cookies of the old address win over those of the same name at the new one; the old host
      // keeps its own.
      await change(address, (own) => Object.assign(own, old));
    },
    setBaseUrl: async (address) => {
      current = address;
    },
    header: async (address) =>
      Object.entries(await at(address))
        .map(([name, value]) => `${name}=${value}`)
        .join('; '),
    absorb: (address, setCookie) =>
      change(address, (own) => {
        // Goes in the order of arrival, so the last of several entries with one name decides.
        for (const { name, value, gone } of parseSetCookie(setCookie)) {
          if (gone) delete own[name];
          else own[name] = value;
        }
      }),
  };
}

/**
 * Importers share this one jar; a second would have its own memory but write under the same store
 * key.
 */
export const cookies: CookieJar = createJar();
