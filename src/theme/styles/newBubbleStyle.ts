/*
 * Turns the theme's `NEWBUBBLETHEMES` number into offsets and colours for the dots and bubbles
 * that mark something new. The table of variants is built inside the function because one of them
 * reads a colour from the theme. A single row is returned, and an entry missing from it leaves the
 * screen's own style in force.
 */
import type { StyleContext, StyleEntries } from './StyleContext';

/**
 * All these entries are optional, so a variant names just those it changes.
 */
type Bubbles = StyleEntries<
  | 'mineDotStyle'
  | 'tabBarBubbleStyle'
  | 'promotionListStyle'
  | 'promotionTabBarStyle'
  | 'promotionSecondTabBarStyle'
  | 'promotionSecondTabBarBubbleStyle'
>;

/** Where the marks of something new sit. */
export function newBubbleStyle({ theme }: StyleContext): Bubbles {
  // Offsets are plain numbers, not scaled to the screen, and a negative `right` moves a mark
  // further to the right. Variant 13 describes the whole dot, a circle since its radius 2.5 is
  // half of 5; the others just shift or recolour `mineDotStyle`.
  const variants: { readonly [variant: number]: Bubbles } = {
    1: { mineDotStyle: { backgroundColor: '#FF31A5', right: 0, top: 9 }, promotionListStyle: { right: 8 } },
    2: {
      mineDotStyle: { right: 1, top: 10 },
      promotionListStyle: { right: 8, top: 0 },
      tabBarBubbleStyle: { right: -22, top: 10 },
    },
    3: { mineDotStyle: { right: 0, top: 6 }, promotionListStyle: { right: 8, top: 0 } },
    4: {
      mineDotStyle: { right: 0, top: -2 },
      tabBarBubbleStyle: { right: -22, top: -4 },
      promotionListStyle: { right: 8, top: 0 },
    },
    5: {
      mineDotStyle: { backgroundColor: '#FF4D4D', top: 8, right: 0 },
      promotionListStyle: { right: 8, top: 0 },
    },
    6: {
      mineDotStyle: { right: 1, top: 10 },
      tabBarBubbleStyle: { top: 4 },
      promotionListStyle: { right: 8, top: 2 },
    },
    8: {
      mineDotStyle: { right: -2, top: 20 },
      tabBarBubbleStyle: { top: 10 },
      promotionListStyle: { right: 8, top: 0 },
    },
    9: { mineDotStyle: { backgroundColor: '#FF31A5', right: 3 }, promotionListStyle: { right: 8, top: 0 } },
    10: { mineDotStyle: { right: 5 }, tabBarBubbleStyle: { right: -16 } },
    11: { mineDotStyle: { right: -2, top: 0 }, tabBarBubbleStyle: { right: -24, top: -4 } },
    12: {
      mineDotStyle: { right: -6, top: 5 },
      tabBarBubbleStyle: { right: -25, top: 17 },
      promotionSecondTabBarStyle: { height: 32, borderRadius: 30 },
      promotionSecondTabBarBubbleStyle: { right: -12 },
    },
    13: {
      mineDotStyle: {
        width: 5,
        height: 5,
        position: 'absolute',
        borderRadius: 2.5,
        backgroundColor: theme.COLOR_C,
      },
      tabBarBubbleStyle: { top: 10 },
    },
    14: { mineDotStyle: { right: 12, top: 4 }, tabBarBubbleStyle: { right: -6 } },
    // Not a slip for 7, which is no variant.
    71: {
      mineDotStyle: { right: -1, backgroundColor: '#FF31A5' },
      tabBarBubbleStyle: { top: 4 },
      promotionListStyle: { right: 8 },
      promotionTabBarStyle: { right: 0 },
    },
  };
  // An unset switch reads row 0, which doesn't exist, and so ends in the empty record, as 7 does.
  // The index type doesn't show that a row may be undefined.
  return variants[theme.NEWBUBBLETHEMES ?? 0] ?? {};
}
