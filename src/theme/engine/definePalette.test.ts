/*
 * Checks that an operator's settled core colours grow into a palette in which text can be read on
 * what it stands on. Two operators, one dark and one light, go through `definePalette`, and each
 * text and fill pair is measured with `contrast`. Further tests call `openColours` directly for
 * the case where one half of a pair is settled, look at which keys a palette holds and which
 * source wins, and pass a palette on to `buildTheme`. The colours are measured and mostly not
 * compared with fixed values, so shades may change as long as they stay readable.
 */
import type { CoreColours } from '../LegacyPalette';
import { buildTheme } from './buildTheme';
import { contrast, LEGIBLE, READABLE } from './contrast';
import { definePalette } from './definePalette';
import { openColours } from './openColours';

/**
 * The yellow button with black text, which `pale` takes over, matters to the pairs below: black on
 * #FFD60A reaches about 14.9. `inkOn` by itself promises no more than 3, so a button colour of
 * middling brightness here could fail the 4.5 asked of `BUTTON_FONT_COLOR`.
 */
const night: CoreColours = {
  MAIN_BG_COLOR: '#151313',
  SECTION_COLOR: '#242121',
  MINOR_BG_COLOR: '#242424',
  MAIN_TXT_COLOR: '#ffffff',
  ASSIST_FONT_COLOR: '#918F8E',
  SUB_FONT_COLOR: '#918F8E',
  LINE_COLOR: 'rgba(255, 255, 255, 0.2)',
  PRIMARY_BTN: '#FFD60A',
  BUTTON_PRIMARY_FONT_COLOR: '#000000',
  BUTTON_DISABLED_BG_COLOR: '#585351',
  NAV_COLORS: ['#373737', '#373737'],
  HEADER_TXT_COLOR: '#ffffff',
  TAB_UNDERLINE_COLOR: '#ffffff',
  OUTSTAND_FONT_COLOR: '#FFD60A',
  WARNING_FONT_COLOR: '#ff4d4d',
  ACTIVE_COLOR: '#ffffff',
  INACTIVE_COLOR: 'rgba(255, 255, 255, 0.6)',
  TABBAR_BG_COLOR: '#242424',
};
/**
 * The hard case for derived colours: the inherited yellow accent reaches about 1.4 on white and
 * the text #757A98 about 4.2, so what follows from either has to be darkened. Header and tab bar
 * are real gradients here, which makes every stop count.
 */
const pale: CoreColours = {
  ...night,
  MAIN_BG_COLOR: '#FBFCFF',
  SECTION_COLOR: '#ffffff',
  MINOR_BG_COLOR: '#E6E6E6',
  MAIN_TXT_COLOR: '#757A98',
  ASSIST_FONT_COLOR: 'rgba(117, 122, 152, 0.7)',
  SUB_FONT_COLOR: '#cccccc',
  LINE_COLOR: '#e6e6e6',
  NAV_COLORS: ['#FFD60A', '#FFBB00'],
  HEADER_TXT_COLOR: '#333333',
  INACTIVE_COLOR: 'rgba(51, 51, 51, .6)',
  TABBAR_BG_COLOR: ['#3884D9', '#3CB4CE'],
};
const shape = {
  ...{ BUTTON_LINEAR_ANGLE: 90, TABBAR_HEIGHT: 50, TABBAR_FONT_SIZE: 9, TABBAR_ICON_SIZE: 18 },
  ...{ TABBAR_MINE_ICON: 1, TABBAR_MINE_SELECTED_ICON: 2 },
};
/**
 * Near-black values that differ in the last digit, so that a match shows which source a colour
 * came from.
 */
const vipColours = { VIP_PRIMARY_COLOR: '#000002', VIP_OUTSTANDING_TEXT_COLOR: '#000003' };
const dark = { SKIN_TYPE: 'black', DARKCOLOR: true, STATUSBAR: 'light-content', ...shape, ...night } as const;
const light = { SKIN_TYPE: 'white', DARKCOLOR: false, STATUSBAR: 'dark-content', ...shape, ...pale } as const;

/** Text, and what it stands on. */
const PAIRS = [
  ['PROMPT_FONT_COLOR', 'MAIN_BG_COLOR'],
  ['PROMPT_FONT_COLOR1', 'SECTION_COLOR'],
  ['HELPER_FONT_COLOR', 'MAIN_BG_COLOR'],
  ['HEADER_RIGHT_TXT_COLOR', 'NAV_COLORS'],
  ['MODAL_HEADER_FONT_COLOR', 'NAV_COLORS'],
  ['ELECTRONIC_PLACEHOLDER_COLOR', 'NAV_COLORS'],
  ['BUTTON_SECTION_FONT_COLOR', 'SECONDARY_BTN'],
  ['BUTTON_ASSIST_FONT_COLOR', 'ASSIST_BTN'],
  ['BUTTON_WEAK_FONT_COLOR', 'BUTTON_WEAK_BG_COLOR'],
  ['BUTTON_AUDIT_FONT_COLOR', 'BUTTON_AUDIT_BG_COLOR'],
  ['BUTTON_FONT_COLOR', 'PRIMARY_BTN'],
  ['BUTTON_FONT_COLOR', 'ALERT_BTN_RIGHT_COLOR'],
  ['ALERT_BTN_LEFT_FONT_COLOR', 'ALERT_BTN_LEFT_COLOR'],
  ['COPY_FONT_COLOR', 'PRIMARY_BTN'],
  ['TOAST_TITLE_COLOR', 'TOAST_BG_COLOR'],
  ['NOTICE_FONT_COLOR', 'NOTICE_BG_COLOR'],
  ['FUND_COLOR', 'SECTION_COLOR'],
  ['DEPOSIT_LABEL', 'MINOR_BG_COLOR'],
  ['FUND_API_DISABLED_FONT_COLOR', 'SECTION_COLOR'],
] as const;
/**
 * Keys that `PAIRS` needs but the common keys lack. Without them the palette would hold
 * `undefined` there and nothing could be measured, so a new pair outside the common keys needs an
 * entry here too.
 */
const OPEN = [
  'BUTTON_AUDIT_BG_COLOR',
  'BUTTON_AUDIT_FONT_COLOR',
  'BUTTON_FONT_COLOR',
  'ALERT_BTN_LEFT_FONT_COLOR',
] as const;

describe.each([
  ['bright on black', dark],
  ['pale grey on white', light],
])('colours that follow from a core, %s', (_name, own) => {
  // Built once for each operator and shared by all pairs, which only read it.
  const palette = definePalette(own, { vip: 'light', vipColours, open: OPEN });

  test.each(PAIRS)('%s can be read on %s', (text, fill) => {
    // Ink on the header comes from `inkOn`, which accepts a colour from 3 upwards to keep the
    // brand; the other pairs have to reach 4.5.
    const least = fill === 'NAV_COLORS' ? LEGIBLE : READABLE;
    // One colour and a gradient both become a flat list: ['#FFD60A', '#FFBB00'] gives two checks,
    // and the text has to pass on each stop.
    for (const stop of [palette[fill]].flat()) {
      expect(contrast(String(palette[text]), String(stop))).toBeGreaterThanOrEqual(least);
    }
  });
});

test('where the operator settled the background, the text adapts, and the other way round', () => {
  // White on #ffee00 is far too weak, so `readable` steps towards black until #666666 passes with
  // about 4.8.
  const onYellow = openColours({ ...dark, NOTICE_BG_COLOR: '#ffee00' }).NOTICE_FONT_COLOR;
  expect(contrast(onYellow, '#ffee00')).toBeGreaterThanOrEqual(READABLE);
  // The reverse: white reaches about 1.8 on the default amber, so the fill itself is darkened, to
  // #976b05 with about 4.7.
  const underWhite = openColours({ ...dark, NOTICE_FONT_COLOR: '#ffffff' }).NOTICE_BG_COLOR;
  expect(contrast('#ffffff', underWhite)).toBeGreaterThanOrEqual(READABLE);
});

test('a palette holds the common keys, those asked for and none besides; VIP colours beat its own', () => {
  const palette = definePalette(
    { ...light, FUND_COLOR: '#000001' },
    {
      vip: 'light',
      vipColours,
      open: ['TAB_TEXT_COLOR', 'SIGN.rule_color'],
      without: ['BTC_REMARK_FONT_COLOR'],
    },
  );
  expect(palette).toMatchObject({
    FUND_COLOR: '#000001',
    VIP_PRIMARY_COLOR: '#000002',
    VIP_TITLE_COLOR: '#333333',
  });
  // Two of these fields are common keys and the third was asked for. The picked fields gather in
  // one object in the order of the keys, and the other fields of the group stay out.
  expect(Object.keys(palette.SIGN ?? {})).toEqual(['button_color', 'title_color', 'rule_color']);
  expect('TAB_TEXT_COLOR' in palette).toBe(true);
  // `in` also catches a key that is present with the value `undefined`. `FUNDS` could be derived
  // but nobody asked for it, and `COLOR_0` could come only from a base palette, which this recipe
  // doesn't name.
  for (const key of ['BTC_REMARK_FONT_COLOR', 'FUNDS', 'COLOR_0', 'HOT_MODULE_BG']) {
    expect(key in palette).toBe(false);
  }
});

test('a base palette lies under all the rest', () => {
  const palette = definePalette(dark, { base: 'dark', vip: 'dark', vipColours });
  // The first two colours can come only from the base, as neither `dark` nor the derived colours
  // have those keys.
  expect(palette).toMatchObject({ COLOR_5: '#ffffff', COLOR_9: '#303648', STATUSBAR: 'light-content' });
});

test('screens find a base palette that can be read also where the operator has none', () => {
  // White reaches only about 2.1 on #23BDFF, so the operator's own title colour fails on this
  // header and `inkOn` turns to #1f1f1f.
  const white = { ...light, NAV_COLORS: ['#00A1E6', '#23BDFF'], HEADER_TXT_COLOR: '#ffffff' } as const;
  const theme = buildTheme(definePalette(white, { vip: 'light', vipColours }));
  expect(theme).toMatchObject({
    COLOR_10: '#ffffff',
    COLOR_G: '#FBFCFF',
    DEVILED_COLOR: '#e6e6e6',
    RED_PACKET: { bg: '#D0312C' },
    STATUSBAR: 'dark-content',
  });
  expect(theme.TEMPLATE).toBeUndefined();
  // Three texts are tried on each header stop, at the lower limit for backgrounds that an operator
  // settled.
  for (const header of theme.COLOR_1) {
    for (const text of [theme.COLOR_0, theme.COLOR_B, theme.COLOR_N]) {
      expect(contrast(text, header)).toBeGreaterThanOrEqual(LEGIBLE);
    }
  }
  for (const text of [theme.COLOR_3, theme.COLOR_5, theme.COLOR_6, theme.COLOR_7]) {
    expect(contrast(text, theme.COLOR_G)).toBeGreaterThanOrEqual(READABLE);
  }
});
