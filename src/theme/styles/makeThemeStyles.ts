import { newBubbleStyle } from './newBubbleStyle';
import { lineCheckStyle, riskBtnStyle } from './noticeStyles';
import { PromotionStyle } from './promotionStyle';
import type { StyleContext, StyleEntries } from './StyleContext';
import { sportStyle } from './sportStyle';
import { savingTabStyle, tabBarStyle } from './tabStyles';
import { fundFooterStyle, savingStyle } from './walletStyles';

/**
 * Some operators' screens differ in shape, not only in colour. Each record holds what the theme's switch asks for;
 * without a switch it is empty and the screen keeps its own styles.
 */
export function makeThemeStyles(context: StyleContext) {
  return {
    tabBarStyle: tabBarStyle(context),
    PromotionStyle: PromotionStyle(context),
    fundFooterStyle: fundFooterStyle(context),
    savingStyle: savingStyle(context),
    newBubbleStyle: newBubbleStyle(context),
    lineCheckStyle: lineCheckStyle(context),
    riskBtnStyle: riskBtnStyle(context),
    sportStyle: sportStyle(context),
    savingTabStyle: savingTabStyle(context),
    /** No theme gives the recommended matches a shape of their own yet. */
    recommendTabThemes: {} as StyleEntries<string>,
  };
}
