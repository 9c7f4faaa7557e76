/*
 * Checks the language packs against the folders on disk and against zh-CN, then checks the checker
 * itself on small made-up packs. The folder names decide which languages are tested, so a new
 * language is covered as soon as its folder exists. The faults come back as lists of sentences,
 * and a failing test therefore prints what to mend.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { settings } from '@/platform/settings';
import { builder } from './builder';
import type { Differences } from './Differences';
import { packFaults, strayChinese } from './packFaults';
import { languagePacks } from './packs';

// Without them the operator's licence shows as an empty text.
settings.licenceEn = 'Licence';
// Both are set at the top level, ahead of the tests that load packs, because ja-JP's settingPage
// copies licenceEn when it is evaluated.
settings.licenceZh = '牌照';

/**
 * Only names shaped like ko-KR count, which leaves out neighbours such as info and builders.
 */
const folders = readdirSync(__dirname).filter((name) => /^[a-z]{2}-[A-Z]{2}$/.test(name));
const translations = folders.filter((language) => language !== 'zh-CN');

/**
 * A language without a pack yields an empty one, so its texts are reported as missing instead of
 * the call throwing.
 */
const whole = async (language: string) => (await languagePacks[language]?.whole()) ?? {};
/**
 * Loaded while the test runs, so a translation folder without a differences file fails its own
 * test.
 */
const differencesOf = (language: string): Differences => require(`./${language}/differences`).differences;

test('every language with a folder can be spoken', () => {
  // Fails both for a folder without a pack and for a pack without a folder. Sorting removes any
  // dependence on listing order.
  expect(Object.keys(languagePacks).sort()).toEqual(folders.sort());
});

test.each(Object.entries(languagePacks))('%s starts with words of its own', async (_language, pack) => {
  const { error, lineDetection } = (await pack.whole()).local ?? {};
  // The start-up pack may hold no other defined area. Functions are equal only if they are the
  // same object, so builders must come from the same modules in both packs.
  expect((await pack.startUp()).local).toEqual({ error, lineDetection });
});

test.each(translations)('%s says what zh-CN says, but for its listed differences', async (language) => {
  const model = await whole('zh-CN');
  const faults = packFaults(model, await whole(language), differencesOf(language));
  expect(faults).toEqual([]);
});

test.each(translations)('%s has no stray Chinese', (language) => {
  // The differences file is left out because its list of permitted Chinese would itself contain
  // the words and make each seem in use.
  const files = readdirSync(join(__dirname, language)).filter((name) => name !== 'differences.ts');
  // Each entry is read as a file, so a subfolder inside a language folder would throw here.
  const source = files.map((name) => readFileSync(join(__dirname, language, name), 'utf8')).join('\n');
  expect(strayChinese(source, differencesOf(language))).toEqual([]);
});

describe('a fault in a translation is found', () => {
  // home.old stands for texts that the translation lacks on purpose; win shows two values, so a
  // forgotten one can be noticed.
  const model = {
    local: { home: { title: '首页', ask: '问', old: { one: '一', two: '二' } } },
    container: { win: builder`${0}元，${1}次` },
  };
  // The values come in reverse order to prove that order is not a fault.
  const win = builder`${1} times ${0}`;
  const home = { title: 'Home', ask: 'Ask' };
  const lacks = ['home.old'];

  // Each row gives a name, a pack, its extra differences and the exact faults expected. The row
  // with a text for a builder expects a single fault, since texts are skipped when values are
  // compared. The last row breaks three rules at once and lists them all, so nothing is reported.
  test.each<[string, object, Partial<Differences>, string[]]>([
    ['none', { local: { home }, container: { win } }, {}, []],
    ['a missing text', { local: { home: { title: 'Home' } }, container: { win } }, {}, ['home.ask: missing']],
    [
      'a listed gap that is filled',
      { local: { home: { ...home, old: { one: '1' } } }, container: { win } },
      {},
      ['home.old.one: listed, but not missing'],
    ],
    [
      'a misspelt key',
      { local: { home: { ...home, tilte: 'Home' } }, container: { win } },
      {},
      ['home.tilte: unknown to zh-CN'],
    ],
    ['an empty text', { local: { home: { ...home, ask: '' } }, container: { win } }, {}, ['home.ask: empty']],
    [
      'a text for a builder',
      { local: { home }, container: { win: 'You won' } },
      {},
      ['container.win: must be a builder'],
    ],
    [
      'a forgotten value',
      { local: { home }, container: { win: builder`${1} times` } },
      {},
      ['container.win: leaves a value out'],
    ],
    [
      'a listed key that is gone',
      { local: { home }, container: { win } },
      { silent: ['container.lose'] },
      ['container.lose: listed, but no such key'],
    ],
    [
      'listed faults',
      { local: { home: { ...home, ask: '', own: 'Own' } }, container: { win: () => 'You won' } },
      { adds: ['home.own'], empty: ['home.ask'], silent: ['container.win'] },
      [],
    ],
  ])('%s', (_fault, pack, listed, faults) => {
    // The spread comes last, so a row could replace the shared lacks with its own.
    expect(packFaults(model, pack, { lacks, ...listed })).toEqual(faults);
  });

  // In the first row only the second line is reported, trimmed but with its comma. In the second,
  // removing 群 leaves nothing to find. The third lists a word the source does not hold, and true
  // in the last switches the search off.
  test.each<[string, Differences['chinese'], string[]]>([
    ["title: 'Home',\n ask: '问 me',", undefined, ["ask: '问 me',"]],
    ["ask: 'QQ 群',", ['群'], []],
    ["ask: 'Ask',", ['群'], ['群: listed, but not there']],
    ["ask: '問',", true, []],
  ])('Chinese in %j', (source, chinese, found) => {
    expect(strayChinese(source, { lacks: [], chinese })).toEqual(found);
  });
});
