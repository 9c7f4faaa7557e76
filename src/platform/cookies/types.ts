/** The cookies that requests to the server lines carry, by the host they belong to. */
export interface CookieJar {
  /** All tabs of a browser have one jar, and each may hold another session. */
  isShared: boolean;
  set(cookie: { name: string; value: string }, address: string): Promise<void>;
  /** The value at the current base address, or nothing. */
  get(name: string): Promise<string | undefined>;
  /** Removes the cookie from every line: they share one session, which must not live on at another. */
  remove(name: string): Promise<void>;
  getAll(): Promise<Record<string, string>>;
  /** Lines share one site: its session moves along when the line changes. */
  copyToNewBaseUrl(address: string, keep: boolean, oldAddress: string): Promise<void>;
  setBaseUrl(address: string): Promise<void>;
  /** The Cookie header for a request, "" when there is nothing to send. */
  header(address: string): Promise<string>;
  /** Takes in the Set-Cookie header of an answer. */
  absorb(address: string, setCookie: string): Promise<void>;
}
