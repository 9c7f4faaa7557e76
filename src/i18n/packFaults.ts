/*
 * Compares a language's texts with those of zh-CN and searches its source for leftover Chinese.
 * Both packs are flattened to dotted keys, and builders are called with marker values to see which
 * ones they show. Each finding is weighed against the language's Differences, so outdated entries
 * are reported as well. An empty result means no fault was found.
 */
import type { Differences } from './Differences';

type Builder = (...values: string[]) => string | string[];
type Texts = Map<string, string | Builder>;

/**
 * Nested objects add their name to the path, so { home: { old: { one: '1' } } } gives
 * home.old.one. An empty object leaves no key, and a null entry would throw.
 */
const textsOf = (tree: object, path = ''): [string, string | Builder][] =>
  Object.entries(tree).flatMap(([name, entry]) =>
    typeof entry === 'object' ? textsOf(entry, `${path}${name}.`) : [[path + name, entry]],
  );

/** The texts of a pack by their keys, without `view` and `local`. Nobody reads those under `default`. */
const read = (pack: { local?: object; container?: object; info?: object }): Texts =>
  new Map(textsOf({ ...pack.local, container: pack.container ?? {}, info: pack.info ?? {} }));

/**
 * Markers of equal length, so none is part of another. A sixth argument would be undefined and go
 * unchecked.
 */
const VALUES = ['7001', '7002', '7003', '7004', '7005'];

/**
 * A builder that picks its wording by its values is tried only on the branch these markers lead
 * to.
 */
const shownValues = (build: Builder): string[] => {
  // flat() lets a single text and a list of texts be handled alike.
  const text = [build(...VALUES)].flat().join(' ');
  return VALUES.filter((value) => text.includes(value));
};

/** What is wrong with a language's pack beside zh-CN's, as far as a machine can tell. */
export function packFaults(model: object, pack: object, differences: Differences): string[] {
  const [wanted, texts] = [read(model), read(pack)];
  const shared = [...texts].flatMap(([key, entry]) => {
    // Compared with undefined because an empty text in zh-CN still counts as present.
    const original = wanted.get(key);
    return original === undefined ? [] : [{ key, entry, original }];
  });

  /** Where the list and the truth part, in either direction. */
  const unlisted = (
    what: string,
    keys: string[],
    isSo: (key: string) => boolean,
    list: readonly string[] = [],
  ) => {
    // The added dot keeps home.old from covering home.older.
    const covers = (path: string, key: string) => key === path || key.startsWith(`${path}.`);
    // A listed parent claims the fault for every key below it. If home.old is listed as missing
    // and only home.old.one exists, that key is reported while home.old.two stays excused.
    return [
      ...list
        .filter((path) => !keys.some((key) => covers(path, key)))
        .map((path) => `${path}: listed, but no such key`),
      ...keys
        .filter((key) => isSo(key) !== list.some((path) => covers(path, key)))
        .map((key) => (isSo(key) ? `${key}: ${what}` : `${key}: listed, but not ${what}`)),
    ];
  };

  const silent = new Set(
    shared.flatMap(({ key, entry, original }) => {
      // A text cannot be called. A text facing a builder is reported further down by its type.
      if (typeof entry === 'string' || typeof original === 'string') return [];
      const shown = shownValues(entry);
      // Showing more than zh-CN does is no fault, nor is another order. If zh-CN shows 7001 and
      // 7002 and the translation only 7002, the key is silent.
      return shownValues(original).every((value) => shown.includes(value)) ? [] : [key];
    }),
  );
  // Missing keys are sought among those of zh-CN, the other faults among the pack's own. A wrong
  // type has no list that could excuse it.
  return [
    ...unlisted('missing', [...wanted.keys()], (key) => !texts.has(key), differences.lacks),
    ...unlisted('unknown to zh-CN', [...texts.keys()], (key) => !wanted.has(key), differences.adds),
    ...unlisted('empty', [...texts.keys()], (key) => texts.get(key) === '', differences.empty),
    ...unlisted('leaves a value out', [...texts.keys()], (key) => silent.has(key), differences.silent),
    ...shared
      .filter(({ entry, original }) => typeof entry !== typeof original)
      .map(({ key, original }) => `${key}: must be a ${typeof original === 'string' ? 'text' : 'builder'}`),
  ];
}

/** Chinese that a translator forgot in a language's files. */
export function strayChinese(source: string, { chinese = [] }: Differences): string[] {
  // For languages that themselves write Han characters, where the search could tell nothing.
  if (chinese === true) return [];
  const unused = chinese
    .filter((word) => !source.includes(word))
    .map((word) => `${word}: listed, but not there`);
  // Words go in list order, so a longer one must precede a shorter one it contains: 群 before 群主
  // would leave 主 behind.
  const rest = chinese.reduce((text, word) => text.replaceAll(word, ''), source);
  // The dot stops at line breaks, so each match is one whole line, shown without the excused
  // words. Fullwidth punctuation is not in the Han script and passes.
  return [...unused, ...(rest.match(/.*\p{Script=Han}.*/gu) ?? []).map((line) => line.trim())];
}
