import { createInstance } from 'i18next';
import { type LanguagePack, languagePacks } from '@/i18n/packs';
import type { zhCN } from '@/i18n/zh-CN';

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

type Entry = string | readonly unknown[] | ((...values: never[]) => unknown);
type Paths<Tree, Path extends string> = Tree extends Entry
  ? Path
  : { [Name in keyof Tree & (string | number)]: Paths<Tree[Name], `${Path}.${Name}`> }[keyof Tree &
      (string | number)];
type At<Tree, Path extends string> = Path extends `${infer Head}.${infer Rest}`
  ? At<Child<Tree, Head>, Rest>
  : Child<Tree, Path>;
type Child<Tree, Name extends string> = Name extends keyof Tree
  ? Tree[Name]
  : Name extends `${infer Number extends number}`
    ? Number extends keyof Tree
      ? Tree[Number]
      : never
    : never;

/** Every key that the fallback language has; a misspelt one does not compile. */
export type TextKey = Paths<typeof zhCN, 'view'>;
/** What stands at a key: a text, or a builder that the caller applies to its values. */
export type TextAt<Key extends TextKey> = At<{ view: typeof zhCN }, Key>;

export const i18n = createInstance();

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

function entryIn(language: string, key: string): unknown {
  const entry = language ? i18n.getResource(language, NAMESPACE, key) : undefined;
  return typeof entry === 'string' || typeof entry === 'function' || Array.isArray(entry) ? entry : undefined;
}

function addPack(language: string, pack: LanguagePack): void {
  // Without `skipCopy` a bundle passes through JSON, which loses the builders. The whole pack holds the start's.
  i18n.addResourceBundle(language, NAMESPACE, { view: pack }, false, true, { silent: true, skipCopy: true });
  found = new Map();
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
  if (!i18n.isInitialized) {
    await i18n.init({ lng: language, fallbackLng: [FALLBACK], nsSeparator: false, resources: {} });
  }
  setLanguage(language);
  await Promise.all(
    [...new Set([language, FALLBACK])].map(async (code) => {
      const pack = await languagePacks[code]?.startUp();
      if (pack) addPack(code, pack);
    }),
  );
}

const watchers = new Set<() => void>();

/** Texts looked up from now on are in the new language; it must have been loaded. */
export function setLanguage(language: string): void {
  if (!language || language === i18n.language) return;
  i18n.language = language;
  found = new Map();
  for (const watcher of [...watchers]) watcher();
}

export function onLanguageChange(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
}
