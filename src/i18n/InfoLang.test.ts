/*
 * Compares the keys of every sports-information language with those of zh-CN, loading the real
 * packs, so that a forgotten text shows up by its path.
 */
import { InfoLang } from './InfoLang';

/**
 * Flattens a tree to dotted paths: { a: { b: 'x' } } gives ['a.b'].
 */
const keysOf = (tree: object, path = ''): string[] =>
  Object.entries(tree).flatMap(([name, entry]) =>
    typeof entry === 'object' ? keysOf(entry, `${path}${name}.`) : `${path}${name}`,
  );

const load = async (language: string) => (await InfoLang[language]?.())?.info ?? {};

/** Texts that show in Chinese whatever the language. */
const onlyInChinese = [
  'brokeNews.baseOnContest',
  'brokeNews.baseOnBrokenews',
  'brokeNews.allGods',
  'brokeNews.end',
  'brokeNews.keepBet',
  'common.checkPlan',
  'common.hot',
  'common.infoDetail',
  'common.person',
  'professor.follow',
  'professor.noMoreProfessor',
  'program.pleaseSpeak',
  'schedule.scheduleFilter',
];

test.each(Object.keys(InfoLang).filter((language) => language !== 'zh-CN'))(
  '%s has every text but the Chinese ones',
  async (language) => {
    const has = new Set(keysOf(await load(language)));
    // Order counts in this comparison: the list above must follow zh-CN's own, and translating one
    // of its texts means taking it off.
    expect(keysOf(await load('zh-CN')).filter((key) => !has.has(key))).toEqual(onlyInChinese);
  },
);
