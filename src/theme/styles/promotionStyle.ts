/*
 * Chooses the look of the promotion cards by the theme's `PORMOTIONTHEMES` number. Shared pieces
 * build on each other, from `cards` to `standard` to `highlighted`, and the cases take one of them
 * whole, replace some entries or start afresh. Spreads are shallow: an entry given again replaces
 * the earlier one entirely.
 */
import { centred, type StyleContext, type StyleEntries } from './StyleContext';

type PromotionEntry =
  | 'main'
  | 'itemWrapper'
  | 'itemContainer'
  | 'imgStyle'
  | 'itemBottomWrapper'
  | 'rightTxt'
  | 'leftTxt'
  | 'line'
  | 'dash_line'
  | 'stateWrapper'
  | 'stateTxt';

/**
 * The state badge sits in the card's lower right corner, its radius of 5 matching the card's.
 * Cases 6 and 7 add the size.
 */
const stateWrapper = {
  position: 'absolute',
  bottom: 0,
  right: 0,
  ...centred,
  borderBottomRightRadius: 5,
  borderTopLeftRadius: 5,
} as const;

/** The cards of the promotion list and the page behind them. */
export function PromotionStyle(context: StyleContext): StyleEntries<PromotionEntry> {
  const { theme, WIDTH_PERCENT, screenWidth, isIphoneX } = context;
  // Room for the tab bar, plus 20 on a phone with a notch: 50 becomes 70.
  const aboveTabBar = theme.TABBAR_HEIGHT + (isIphoneX ? 20 : 0);
  // Sets no `flexDirection`; `standard` adds `column`, while case 5 uses it as it stands.
  const footer = {
    height: 66.5,
    justifyContent: 'center',
    backgroundColor: theme.PROMOTION_ITEM_BOTTOM_BG_COLOR,
    paddingLeft: 15,
    paddingRight: 15,
  } as const;
  // The picture spans the screen less 20, so 392 on a width of 412.
  const cards = {
    main: { padding: 14 },
    itemWrapper: { borderRadius: 5, overflow: 'hidden', marginBottom: 15 },
    itemContainer: {},
    imgStyle: { width: screenWidth - 20 },
  } as const;
  const standard = {
    ...cards,
    itemBottomWrapper: { ...footer, flexDirection: 'column' },
    rightTxt: { color: theme.ASSIST_FONT_COLOR, fontSize: 12, marginTop: 8 },
    leftTxt: { color: theme.MAIN_TXT_COLOR, fontSize: 17 },
  } as const;
  // `main` repeats the padding of 14, because replacing the entry would otherwise drop it.
  const highlighted = {
    ...standard,
    main: { padding: 14, marginBottom: theme.TABBAR_HEIGHT },
    leftTxt: { color: theme.OUTSTAND_FONT_COLOR, fontSize: 17 },
  };
  switch (theme.PORMOTIONTHEMES) {
    case 1:
      return standard;
    case 2:
      return { ...standard, main: { padding: 14, marginBottom: 60 } };
    case 3:
      return highlighted;
    case 4:
      return { main: { marginBottom: aboveTabBar } };
    // Hides the right text and rules a line instead. `dash_line` is 1.5 high with a top margin of
    // -1.5, so below `line` in a column it covers that line's lower edge in the section colour.
    case 5:
      return {
        ...cards,
        main: { padding: 14, marginBottom: theme.TABBAR_HEIGHT },
        itemBottomWrapper: footer,
        leftTxt: { color: theme.MAIN_TXT_COLOR, fontSize: 14 * WIDTH_PERCENT, letterSpacing: 0.5 },
        rightTxt: { display: 'none' },
        line: {
          position: 'relative',
          flex: 1,
          height: 1,
          borderStyle: 'dotted',
          borderWidth: 1.5,
          borderColor: theme.LINE_COLOR,
          borderRadius: 1,
        },
        dash_line: { height: 1.5, flex: 1, backgroundColor: theme.SECTION_COLOR, marginTop: -1.5 },
      };
    // Starts without `cards`: the empty `imgStyle` leaves the picture's width to the screen.
    case 6:
      return {
        main: { padding: 14, marginBottom: 60 },
        itemWrapper: { borderRadius: 5, overflow: 'hidden', marginBottom: 6 },
        itemContainer: {},
        imgStyle: {},
        itemBottomWrapper: {
          height: 26,
          flexDirection: 'column',
          justifyContent: 'center',
          backgroundColor: theme.PROMOTION_ITEM_BOTTOM_BG_COLOR,
          paddingHorizontal: 16,
          paddingVertical: 3,
        },
        leftTxt: { color: theme.MAIN_TXT_COLOR, fontSize: 16 },
        stateWrapper: { ...stateWrapper, width: 52, height: 22, paddingVertical: 3, paddingHorizontal: 2 },
        stateTxt: { fontSize: 13, color: '#fff' },
      };
    // `minHeight` lets the badge grow when its text wraps, where case 6 has a fixed height.
    case 7:
      return {
        ...highlighted,
        stateWrapper: { ...stateWrapper, width: 80, minHeight: 29 },
        stateTxt: { fontSize: 12, color: '#fff', textAlign: 'center', paddingHorizontal: 5 },
      };
    // Zero opacity makes the state text invisible but keeps its place in the layout.
    case 8:
      return { main: { marginBottom: aboveTabBar }, stateTxt: { opacity: 0 } };
    // An unset or unlisted number lands here, and the screen keeps its own cards.
    default:
      return {};
  }
}
