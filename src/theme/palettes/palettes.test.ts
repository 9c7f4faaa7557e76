/*
 * Guards the operators' palettes, both as written and as built into themes. The first group walks
 * through each registered palette for colours that can't be drawn and names that don't match. The
 * others compare sister editions key by key, check that defaults fill the gaps, and measure
 * whether input can be read.
 */
import { buildTheme } from '../engine/buildTheme';
import { contrast, READABLE } from '../engine/contrast';
import type { LegacyPalette } from '../LegacyPalette';
import { resolveTheme } from '../resolveTheme';
import themeRegistry from '../themeRegistry.json';

const load = (name: string): LegacyPalette => require(resolveTheme(name)).default;
const operators = Object.entries(themeRegistry)
  .filter(([, file]) => file.startsWith('palettes/'))
  .map(([name]) => name);

/** Keys that hold a word; every other text in a palette is a colour. */
const WORDS =
  /^(TEMPLATE_NAME|SKIN|SKIN_TYPE|KO_SKIN_TYPE|APP_NAME|STATUSBAR|SIGNEVERYDAY|SPECIAL_ROUTE_NAME)$|\.(themeType|position)$/;
/**
 * Takes hex colours of three or six digits, `rgba` with at most one space after a comma, and
 * `transparent`. So 'rgba(51, 51, 51, .6)' passes, while `rgb(...)`, colour names and hex with
 * alpha do not. The size of the channels isn't checked.
 */
const DRAWABLE = /^(#[\da-f]{3}|#[\da-f]{6}|rgba\((\d{1,3}, ?){3}[\d.]+\)|transparent|)$/i;

/** A palette's texts, those of its groups and gradients too. */
const textsOf = (value: unknown, key: string): [string, string][] => {
  if (typeof value === 'string') return [[key, value]];
  // Numbers, booleans and missing values hold no text; null has to stop here too, as
  // `Object.entries` would throw on it.
  if (!value || typeof value !== 'object') return [];
  // Stops of a gradient keep the gradient's key, and fields of a group add theirs. `NAV_COLORS`
  // yields two pairs under that one key, and `{ themeType: 'white' }` in
  // `PRAMOTION_STATE_OWN_STYLE` yields 'PRAMOTION_STATE_OWN_STYLE.themeType', which `WORDS` then
  // lets through.
  return Object.entries(value).flatMap(([field, entry]) =>
    textsOf(entry, Array.isArray(value) ? key : `${key}.${field}`),
  );
};

describe.each(operators)('%s', (name) => {
  // Loaded while the tests are being collected, so a palette that throws on import fails the file
  // before any test runs.
  const palette = load(name);

  test('has colours that can be drawn', () => {
    // Under Jest a required picture is an object with `testUri`, whose path would otherwise be
    // taken for a bad colour.
    const texts = Object.entries(palette).flatMap(([key, value]) =>
      value && typeof value === 'object' && 'testUri' in value ? [] : textsOf(value, key),
    );
    expect(texts.filter(([key, text]) => !WORDS.test(key) && !DRAWABLE.test(text))).toEqual([]);
  });

  // 'ko_ve-redWhite' is cut to 'ko_ve' before comparing. A palette without a `TEMPLATE_NAME`
  // passes only if it is registered as 'untitledBlack'.
  test('goes by the name that the registry has for it', () => {
    // One operator has four looks, and one palette belongs to none.
    expect(name.replace(/^ko_ve-.*/, 'ko_ve')).toBe(palette.TEMPLATE_NAME ?? 'untitledBlack');
  });
});

// The last column lists every differing key, sorted and parted by single spaces, so a deliberate
// change to an edition has to be entered here as well.
test.each([
  ['dravune', 'dravune-vip', 'TEMPLATE_NAME VIP_HEADER_BG'],
  [
    'polvero',
    'polvero-vip',
    'RECOMMEND_BTNCOLOR SPORTTHEMES TAB_DOT_BG_ACTIVE_COLOR TAB_DOT_BG_COLOR TAB_TEXT_COLOR TEMPLATE_NAME',
  ],
  ['hesmira', 'hesmira-vip', 'TEMPLATE_NAME WITHDRAWAL_NOTICE_ICON_COLOR'],
  [
    'lorvenk',
    'lorvenk-vip',
    'BUTTON_WEAK_BG_COLOR BUTTON_WEAK_FONT_COLOR SUB_FONT_COLOR TASK TEMPLATE_NAME VIP_HEADER_BG WITHDRAWAL_NOTICE_ICON_COLOR',
  ],
  ['numbrel', 'numbrel-vip', 'TEMPLATE_NAME'],
  ['emberlo', 'emberlo-vip', 'HEADER_RIGHT_TXT_COLOR TEMPLATE_NAME'],
  ['renquil', 'renquil-vip', 'SKIN TEMPLATE_NAME'],
])('%s and %s differ in nothing but what sets the editions apart', (name, edition, keys) => {
  const [one, other] = [load(name), load(edition)] as Record<string, unknown>[];
  // Keys of both sides are needed: `WITHDRAWAL_NOTICE_ICON_COLOR` is in `hesmira` alone, and a key
  // that only the edition has must show up as well.
  const all = Object.keys({ ...one, ...other });
  // Groups and gradients are compared as JSON, so the order of fields within a group counts as a
  // difference, while a missing key equals one that is undefined.
  expect(
    all
      .filter((key) => JSON.stringify(one?.[key]) !== JSON.stringify(other?.[key]))
      .sort()
      .join(' '),
  ).toBe(keys);
});

test("an edition without a key gets the default, not its sister edition's value", () => {
  // Letter case matters here: '#E6E6E6' and '#e6e6e6' are one colour, but the spelling tells
  // vorsani's own value from the default that `vorsani-vip` must get.
  expect(buildTheme(load('vorsani'))).toMatchObject({ DEVILED_COLOR: '#E6E6E6', SKIN_COLOR: '#F9F9F9' });
  const theme = buildTheme(load('vorsani-vip'));
  expect(theme).toMatchObject({ DEVILED_COLOR: '#e6e6e6', SKIN_COLOR: '#ffffff', COLOR_9: '#f5f5f5' });
  expect(theme.PROMOTION_LIST_CARD_COLOR).toBeUndefined();
});

test.each(['redBlack', 'redWhite', 'yellowBlack', 'yellowWhite'])(
  'input of ko_ve in %s can be read',
  (look) => {
    const theme = buildTheme(load(`ko_ve-${look}`));
    // Both fills are measured because a colour that can be read on the section may still fail on
    // the page.
    for (const fill of [theme.SECTION_COLOR, theme.MAIN_BG_COLOR]) {
      expect(contrast(theme.COLOR_G, fill)).toBeGreaterThanOrEqual(READABLE);
    }
  },
);
