import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import chosenTheme from './chosenTheme';
import { parseColour, solidColour } from './colour';
import { BaseColor } from './engine/BaseColor';
import { buildTheme, type ThemeEntry } from './engine/buildTheme';
import { contrast, LEGIBLE, READABLE, toldApart } from './engine/contrast';
import { operators } from './operatorTraits';
import { resolveTheme } from './resolveTheme';
import type { Theme } from './Theme';
import themeRegistry from './themeRegistry.json';

const load = (name: string): ThemeEntry => require(resolveTheme(name)).default;
const names = Object.keys(themeRegistry);

/** The keys that the type promises for every theme. */
const promised = (): (keyof Theme)[] => {
  const source = readFileSync(join(__dirname, 'Theme.ts'), 'utf8');
  const start = source.indexOf('interface Theme {');
  const body = source.slice(start, source.indexOf('\n}', start));
  return [...body.matchAll(/^ {2}(\w+):/gm)].map(([, key]) => key as keyof Theme);
};

test('each theme has its row in the registry', () => {
  const themes = ['schemes', 'templates', 'palettes'].flatMap((folder) =>
    readdirSync(join(__dirname, folder), { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
      .map((file) => `${folder}/${file.slice(0, -3)}`)
      // The others hold what several themes share.
      .filter((file) => require(`./${file}`).default),
  );
  expect(Object.values(themeRegistry).sort()).toEqual(themes.sort());
});

test('traits are those of looks that exist', () => {
  const looks = names.map((name) => buildTheme(load(name)));
  const known = looks.flatMap(({ TEMPLATE_NAME, APP_NAME }) => [TEMPLATE_NAME, APP_NAME]);
  expect(Object.keys(operators).filter((name) => !known.includes(name))).toEqual([]);
});

test('a build without a name takes the first theme, one with a wrong name learns the right ones', () => {
  expect(load('')).toBe(chosenTheme);
  expect(load('black')).toBe(chosenTheme);
  expect(() => resolveTheme('blak')).toThrow(/"blak".*black, blackWhite.*nimbaro/);
  expect(() => resolveTheme('toString')).toThrow('"toString"');
});

test.each(names)('%s has every key that screens read without a default', (name) => {
  const theme = buildTheme(load(name));
  expect(promised().length).toBeGreaterThan(100);
  expect(promised().filter((key) => theme[key] === undefined || theme[key] === '')).toEqual([]);
});

test.each(names)('%s is called dark when its pages are', (name) => {
  const { DARKCOLOR, MAIN_BG_COLOR } = buildTheme(load(name));
  expect(DARKCOLOR).toBe(contrast('#ffffff', MAIN_BG_COLOR) > contrast('#000000', MAIN_BG_COLOR));
});

test.each(names)(
  '%s tells the chosen tab from the others, also from one that stands out for good',
  (name) => {
    const theme = buildTheme(load(name));
    const bar = solidColour(theme.TABBAR_BG_COLOR);
    const [chosen, other] = toldApart(theme.COLOR_3, theme.COLOR_6, bar);
    const { SPECIAL_ROUTE_NAME, SPECIAL_ROUTE_FONT_COLOR: special } = theme;
    const channels = (colour: string) => Object.values(parseColour(colour) ?? {});
    for (const colour of SPECIAL_ROUTE_NAME && special ? [other, special] : [other]) {
      const own = channels(colour);
      expect(
        Math.max(...channels(chosen).map((channel, at) => Math.abs(channel - (own[at] ?? 0)))),
      ).toBeGreaterThan(40);
      expect(contrast(colour, bar)).toBeGreaterThanOrEqual(LEGIBLE);
    }
  },
);

// Operators settle these colours of their palettes themselves.
test.each(names.filter((name) => load(name) instanceof BaseColor))('main text of %s can be read', (name) => {
  const theme = buildTheme(load(name));
  for (const fill of [...theme.MAIN_BG_COLORS, theme.SECTION_COLOR, theme.MINOR_BG_COLOR]) {
    expect(contrast(theme.MAIN_TXT_COLOR, fill)).toBeGreaterThanOrEqual(READABLE);
  }
});

test('building a theme leaves the scheme fit to be copied by a template', () => {
  const rose = load('roseWhite');
  const built = buildTheme(rose);
  expect((rose as BaseColor).getColors().MAIN_TXT_COLOR).toBeUndefined();
  const example = buildTheme(load('example'));
  expect(example.COLOR_2).toBe(built.COLOR_2);
  // The scheme's name decides these, and the template has another.
  expect(example.GRADIENT_START).toBe('#1C1F29');
  expect(example).toMatchObject({ TEMPLATE: 'example', INFO_TYPE: undefined });
});

test('a page in three colours also has one for plain backgrounds', () => {
  const theme = buildTheme(load('brelta_vip'));
  expect(theme.MAIN_BG_COLORS).toEqual(['#8cd1ba', '#fcf6d5', '#C3E3C7']);
  expect([theme.MAIN_BG_COLOR, theme.COLOR_G, theme.VIP_PRIMARY_BGC_COLOR]).toEqual(Array(3).fill('#fcf6d5'));
  expect(theme).toMatchObject({ PRIMARY_BTN: '#BC3554', LINE_COLOR: 'rgba(76,23,35,0.1)' });
});

test.each([
  ['blackWhite', { COLOR_F: 'rgba(0, 0, 0, 0.5)', LINE_COLOR: '#e6e6e6', STATUSBAR: 'light-content' }],
  ['redBlack', { MAIN_BG_COLOR: '#151313', SECTION_COLOR: '#242121', SKIN_TYPE: 'red_black' }],
  ['purpleBlack', { MAIN_BG_COLOR: '#16191d' }],
  ['blueWhite', { TABBAR_FONT_SIZE: 12, SKIN_TYPE: 'blue', VIP_SHORT_LINE_BLOCK: 'rgba(230, 230, 230, 1)' }],
  ['roseWhite', { SKIN_TYPE: 'pink', INFO_TYPE: 'roseWhite' }],
  ['goldBlack', { SKIN_TYPE: 'golden' }],
  ['greenBlack', { SKIN_TYPE: 'green', GRADIENT_END: '#00533E' }],
  ['kelomar', { LINE_COLOR: '#373939', DEPOSIT_CHANNEL_ACTIVE: { background: 'rgba(170,209,16,0.1)' } }],
])('%s keeps what sets it apart', (name, expected) => {
  expect(buildTheme(load(name))).toMatchObject(expected);
});
