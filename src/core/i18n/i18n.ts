import { createInstance } from 'i18next';
import { type LanguagePack, languagePacks } from '@/i18n/packs';
import type { TextAt, TextKey } from './TextKey';

/** The languages the app speaks, by their own code, with the names this app calls them by. */
export const LangMap = new Map([
  ['zh-CN', '中文简体'],
  ['zh-TW', '繁体中文'],
  ['vi-VN', '越南文'],
  ['en-US', 'English'],
  ['ja-JP', '日本语'],
  ['th-TH', '泰文'],
  ['ko-KR', '韓文'],
  ['in-ID', '印尼文'],
  ['hi-IN', '印地文'],
  ['pt-BR', '巴西'],
  ['es-CO', '西班牙文'],
  ['es-MX', '西班牙文'],
]);

export const FALLBACK = 'zh-CN';
const NAMESPACE = 'translation';

export const i18n = createInstance();
// Ready at once: there is nothing to wait for, the packs come later.
void i18n.init({ fallbackLng: [FALLBACK], nsSeparator: false, resources: {}, initAsync: false });

let found = new Map<string, unknown>();

/** Looks a text up in the app's language, then in the fallback; a key that neither has comes back whole. */
export function t<Key extends TextKey>(key: Key): TextAt<Key> {
  return lookUp(key) as TextAt<Key>;
}

/** For keys made at run time, such as those of status codes. */
export function lookUp(key: string): unknown {
  let entry = found.get(key);
  if (entry === undefined) {
    entry = entryIn(i18n.language, key) ?? entryIn(FALLBACK, key) ?? key;
    found.set(key, entry);
  }
  return entry;
}

/** Reads the pack itself: i18next's own `t` would take plurals, contexts and placeholders out of our texts. */
function entryIn(language: string, key: string): unknown {
  const entry = language ? i18n.getResource(language, NAMESPACE, key) : undefined;
  return typeof entry === 'string' || typeof entry === 'function' || Array.isArray(entry) ? entry : undefined;
}

function addPack(language: string, pack: LanguagePack): void {
  // Without `skipCopy` a bundle passes through JSON, which loses the builders. The whole pack holds the start's.
  i18n.addResourceBundle(language, NAMESPACE, { view: pack }, false, true, { silent: true, skipCopy: true });
  textsChanged();
}

const whole = new Map<string, Promise<void>>();

/** Loads all texts of a language; the fallback's always come along. */
export async function loadLanguage(language: string): Promise<void> {
  await Promise.all(
    [...new Set([language, FALLBACK])].map((code) => {
      const loader = languagePacks[code];
      if (!loader) return undefined;
      const loading = whole.get(code) ?? loader.whole().then((pack) => addPack(code, pack));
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
      if (pack && !i18n.hasResourceBundle(code, NAMESPACE)) addPack(code, pack);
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
  if (!language || language === i18n.language) return;
  i18n.language = language;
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
