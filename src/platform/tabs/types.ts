/** Short texts that all tabs of a site in one browser share. */
export interface SharedTexts {
  get(key: string): string | null;
  /** A store that is full or forbidden keeps nothing, and says nothing. */
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
  /**
   * Hears of what other tabs change: a text, null for one that has gone, no key where any may have changed. `onLeave`
   * runs when this tab closes or goes to another page. The result ends both.
   */
  watch(onChange: (key: string | null, value: string | null) => void, onLeave: () => void): () => void;
}

/** Shows that a page is there. It ends with the page, also where that dies, and stays while the page is frozen. */
export interface SignOfLife {
  give(): void;
  end(): void;
  /** The names of all pages that give it; nothing where the browser can't tell. */
  pages(): Promise<string[] | undefined>;
}

/** Tells a tab's page from all others. */
export interface PageName {
  own: string;
  /** Of the page that stood here before; empty in a new tab. */
  last: string;
}
