/*
 * Pins down how a builder theme expands into the keys that screens read: how many there are, when
 * a theme's own value beats the base palette, and what each colour scheme falls back to. Some
 * tests run the whole chain through `BaseColor`, others call the single functions.
 */
import black from '../schemes/black';
import { BaseColor } from './BaseColor';
import { getCommonLegacyColors } from './getCommonLegacyColors';
import { getLegacyVipColors } from './getLegacyVipColors';
import { mapCommonLegacyTheme, semanticColors } from './mapCommonLegacyTheme';

test('no key got lost', () => {
  const theme = black.getColors();
  const semantic = Object.keys(semanticColors(theme));
  const legacy = Object.keys(getCommonLegacyColors(theme));
  expect(semantic).toHaveLength(105);
  expect(legacy).toHaveLength(49);
  expect(legacy.filter((key) => semantic.includes(key))).toHaveLength(10);
  // 105 and 49 keys with 10 in common make 105 + 49 - 10 = 144. Adding or removing a key means
  // changing these numbers together.
  expect(Object.keys(mapCommonLegacyTheme(theme))).toHaveLength(144);
  expect(Object.keys(getLegacyVipColors())).toHaveLength(14);
});

test("a theme's own value wins only where it may, and an empty one never does", () => {
  const expand = (own: object) => BaseColor.theme('dark').extends(own).get();
  // `PRIMARY_BTN` falls back with `||`, so the own value stays; `MAIN_TXT_COLOR` is replaced by
  // `COLOR_5`.
  expect(expand({ PRIMARY_BTN: '#000001', MAIN_TXT_COLOR: '#000001' })).toMatchObject({
    PRIMARY_BTN: '#000001',
    MAIN_TXT_COLOR: '#ffffff',
  });
  // 0 and the empty string are falsy, so `||` moves on to the default.
  expect(expand({ TABBAR_HEIGHT: 0, STATUSBAR: '' })).toMatchObject({
    TABBAR_HEIGHT: 50,
    STATUSBAR: 'light-content',
  });
  // With `COLOR_1` emptied, the last link of the fallback chain is reached.
  expect(expand({ COLOR_1: undefined }).VIP_HEADER_BG).toEqual(['#222633', '#222633']);
  expect(expand({ SKIN_COLOR: '#000001', SKIN_TYPE: 'black' }).SKIN_COLOR).toBe('#000001');
});

test('without a theme the legacy colours are what an operator palette rests on', () => {
  const colors = getCommonLegacyColors();
  expect(colors).toMatchObject({
    TOAST_BG_COLOR: 'rgba(0,0,0,0.5)',
    PRIMARY_BTN: '#f5f5f5',
    GRADIENT_START: '#20D4F3',
    GRADIENT_END: '#0890FC',
    ACTIVE_COLOR: '#fff',
    RECOMMEND_ANGLE: 90,
    SKIN_COLOR: '#ffffff',
    DEPOSIT_CHANNEL_ACTIVE: { border: '#409BFF', background: 'rgba(64,155,255,0.2)', lineColor: '#E6E6E6' },
  });
  // These are copied from `COLOR_` entries with no default behind them.
  for (const key of ['TAB_COLOR', 'NAV_COLORS', 'MAIN_FONT_COLOR', 'RECOMMEND_BTNCOLOR'] as const) {
    expect(colors[key]).toBeUndefined();
  }
});

test.each([
  [
    'black',
    { GRADIENT_START: '#29303E', FUND_COLOR: '#F6A648', RECOMMEND_BTNCOLOR: false, RECOMMEND_ANGLE: 90 },
  ],
  ['green', { GRADIENT_START: '#009D67', GRADIENT_END: '#00533E', SECONDARY_BTN: '#F2D643' }],
  ['blue', { PRIMARY_BTN: '#f5f5f5', HOME_BG_COLOR: '#ffffff', TEXT_COLOR: '#333333' }],
  ['brelta', { GRADIENT_START: '#20D4F3', TEXT_COLOR: '#9FA5B4', DEPOSIT_LABEL: '#cccccc' }],
])('defaults of the colour scheme %s', (SKIN_TYPE, expected) => {
  // A theme with nothing but its scheme leaves no `COLOR_` entry to get in the way of the scheme's
  // defaults.
  expect(getCommonLegacyColors({ SKIN_TYPE })).toMatchObject(expected);
});

test('the VIP set is light unless told otherwise', () => {
  expect(getLegacyVipColors()).toEqual(getLegacyVipColors('light'));
  expect(getLegacyVipColors('night')).toEqual(getLegacyVipColors('dark'));
  expect(getLegacyVipColors('dark').VIP_TITLE_COLOR).toBe('#ffffff');
});
