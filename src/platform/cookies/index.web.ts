import type { CookieJar } from './types';

export type { CookieJar };

/** Others write cookies here too, and not all of them encode what they write. */
function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

function readable(): Record<string, string> {
  return Object.fromEntries(
    document.cookie.split('; ').flatMap((pair) => {
      const equals = pair.indexOf('=');
      return equals > 0 ? [[pair.slice(0, equals), decoded(pair.slice(equals + 1))]] : [];
    }),
  );
}

/** A browser keeps and sends its cookies itself; a page reaches only the readable ones of its own site. */
export const cookies: CookieJar = {
  isShared: true,
  async set({ name, value }, address) {
    if (new URL(address, location.href).hostname !== location.hostname) return;
    // biome-ignore lint/suspicious/noDocumentCookie: the store that replaces it is missing in half the browsers
    document.cookie = `${name}=${encodeURIComponent(value)}; Path=/; SameSite=Lax`;
  },
  async get(name) {
    return readable()[name];
  },
  async remove(name) {
    // biome-ignore lint/suspicious/noDocumentCookie: as above
    document.cookie = `${name}=; Path=/; Max-Age=0`;
  },
  async getAll() {
    return readable();
  },
  async copyToNewBaseUrl() {},
  async setBaseUrl() {},
  async header() {
    return '';
  },
  async absorb() {},
};
