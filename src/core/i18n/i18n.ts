import { type LanguagePack, languagePacks } from '@/i18n/packs';
import { tellLanguage } from '@/platform/pageLanguage';
import { fetchCode } from '../fetchCode';
import type { TextAt, TextKey } from './TextKey';

/** Has every text, and speaks where another language lacks one. */
export const FALLBACK = 'zh-CN';

let current = '';
const packs = new Map<string, LanguagePack>();

/** The translator as screens and the sports pages are handed it. */
export const i18n = {
  /** The code of the language in use. */
  get language(): string {
    return current;
  },
  t,
};

let found = new Map<string, unknown>();

/** Looks a text up in the app's language, then in the fallback; a key that neither has comes back whole. */
export function t<Key extends TextKey>(key: Key): TextAt<Key> {
  return lookUp(key) as TextAt<Key>;
}

/** For keys made at run time, such as those of status codes. */
export function lookUp(key: string): unknown {
  let entry = found.get(key);
  if (entry === undefined) {
    entry = entryIn(current, key) ?? entryIn(FALLBACK, key) ?? key;
    found.set(key, entry);
  }
  return entry;
}

/** A text, a list of texts or a builder; nothing for a whole group. */
function entryIn(language: string, key: string): unknown {
  let entry: unknown = { view: packs.get(language) };
  for (const name of key.split('.')) {
    if (typeof entry !== 'object' || entry === null || !Object.hasOwn(entry, name)) return undefined;
    entry = (entry as Record<string, unknown>)[name];
  }
  return typeof entry === 'object' && !Array.isArray(entry) ? undefined : entry;
}

function addPack(language: string, pack: LanguagePack): void {
  packs.set(language, pack);
  textsChanged();
}

const whole = new Map<string, Promise<void>>();

/** Loads all texts of a language; the fallback's always come along. */
export async function loadLanguage(language: string): Promise<void> {
  await Promise.all(
    [...new Set([language, FALLBACK])].map((code) => {
      const loader = languagePacks[code];
      if (!loader) return undefined;
      const loading = whole.get(code) ?? fetchCode(loader.whole).then((pack) => addPack(code, pack));
      whole.set(code, loading);
      // A chunk that didn't arrive is asked for again the next time.
      return loading.catch((fault: unknown) => {
        whole.delete(code);
        throw fault;
      });
    }),
  );
}

/** Makes the translations usable with the few texts that the start needs. */
export async function startTranslations(language: string): Promise<void> {
  setLanguage(language);
  // An app that can't fetch its words still starts, and says what is wrong in those it has.
  await Promise.allSettled(
    [...new Set([language, FALLBACK])].map(async (code) => {
      const pack = await languagePacks[code]?.startUp();
      // An app that starts again after a crash has them all already.
      if (pack && !packs.has(code)) addPack(code, pack);
    }),
  );
}

const watchers = new Set<() => void>();
let edition = 0;

function textsChanged(): void {
  edition += 1;
  found = new Map();
  for (const watcher of [...watchers]) watcher();
}

/** Texts looked up from now on are in the new language; it must have been loaded. */
export function setLanguage(language: string): void {
  if (!language || language === current) return;
  current = language;
  tellLanguage(language);
  textsChanged();
}

/** Grows whenever a lookup may give another text than before. */
export const textsEdition = (): number => edition;

export function onTextsChange(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
}
