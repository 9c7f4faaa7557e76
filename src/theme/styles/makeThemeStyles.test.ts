/*
 * Checks which layout entries `makeThemeStyles` returns for given theme switches. A theme built
 * once from the `black` scheme is the common ground, and `stylesFor` lays the switches of a case
 * over a copy of it. The expected sizes rest on the screen values fixed there.
 */
import { buildTheme } from '../engine/buildTheme';
import black from '../schemes/black';
import type { Theme } from '../Theme';
import { makeThemeStyles } from './makeThemeStyles';

const standard = buildTheme(black);
/**
 * The two factors differ, so a size scaled by the wrong one shows: 45 high must give 54, not 49.5.
 */
const stylesFor = (switches: Partial<Theme>, isIphoneX = false) =>
  makeThemeStyles({
    theme: { ...standard, ...switches },
    WIDTH_PERCENT: 1.1,
    HEIGHT_PERCENT: 1.2,
    screenWidth: 412,
    isIphoneX,
  });

test('without switches every screen keeps its own styles', () => {
  // Ten counts `recommendTabThemes` too; a member added to `makeThemeStyles` needs a higher number
  // here.
  const members = Object.values(stylesFor({}));
  expect(members).toHaveLength(10);
  for (const member of members) expect(member).toEqual({});
});

// Numbers without a variant must give an empty record, and a switch must not reach a neighbour:
// `SAVINGTHEMES` 6 shapes `savingTabStyle` but not `savingStyle`.
test.each([
  ['tabBarStyle', { TABBARTHEMES: 6 }],
  ['newBubbleStyle', { NEWBUBBLETHEMES: 7 }],
  ['PromotionStyle', { PORMOTIONTHEMES: 9, TABBARTHEMES: 1 }],
  ['savingStyle', { SAVINGTHEMES: 6 }],
  ['recommendTabThemes', { RECOMMENDTABTHEMES: 1 }],
] as const)('%s stays empty for %p', (member, switches) => {
  expect(stylesFor(switches)[member]).toEqual({});
});

// Sizes worked out for this screen: 412 - 20 = 392, 65 * 1.2 + 40 = 118, 70 * 1.1 = 77 and 200 *
// 1.2 = 240.
test.each([
  ['tabBarStyle', { TABBARTHEMES: 1 }, { tab: { height: 41 }, underlineStyle: { bottom: 8, height: 1 } }],
  ['savingTabStyle', { SAVINGTHEMES: 6 }, { tab: { marginLeft: 12 }, underlineStyle: { bottom: 4.5 } }],
  ['newBubbleStyle', { NEWBUBBLETHEMES: 71 }, { promotionTabBarStyle: { right: 0 } }],
  ['newBubbleStyle', { NEWBUBBLETHEMES: 13 }, { mineDotStyle: { backgroundColor: '#ff4d4d' } }],
  ['PromotionStyle', { PORMOTIONTHEMES: 1 }, { imgStyle: { width: 392 }, leftTxt: { color: '#ffffff' } }],
  [
    'PromotionStyle',
    { PORMOTIONTHEMES: 7 },
    { leftTxt: { color: '#409cff' }, stateWrapper: { minHeight: 29 } },
  ],
  ['fundFooterStyle', { FUNDFOOTERTHEMES: 7 }, { customVipWrapper: { height: 118, paddingBottom: 12 } }],
  ['savingStyle', { SAVINGTHEMES: 2 }, { customWrapper: { paddingBottom: 77 } }],
  [
    'sportStyle',
    { SPORTTHEMES: 4 },
    { bgImage: { top: 6 }, tabWrap: { height: 240 }, teamText: { fontSize: 14 } },
  ],
  [
    'riskBtnStyle',
    { RISKWARNINGTHEMES: 1 },
    { button: { height: 54 }, todayBtnContainer: { display: 'none' } },
  ],
  ['lineCheckStyle', { LINECHECKTHEMES: 1 }, { processTxt: { color: '#2194ff' } }],
] as const)('%s for %p', (member, switches, expected) => {
  // `toMatchObject` looks at the listed keys alone, so further entries of a variant go unchecked.
  expect(stylesFor(switches)[member]).toMatchObject(expected);
});

test('lists end above the tab bar, and a notch needs more room', () => {
  // Variant 4 adds 20 to the bar's height for a notch: 55 becomes 75.
  const switches = { PORMOTIONTHEMES: 4, TABBAR_HEIGHT: 55 };
  expect(stylesFor(switches).PromotionStyle.main).toEqual({ marginBottom: 55 });
  expect(stylesFor(switches, true).PromotionStyle.main).toEqual({ marginBottom: 75 });
});
