/*
 * Holds the colours and the card shape that the fund parts share, worked out once when the module
 * loads.
 */
import { StyleSheet } from 'react-native';
import { WIDTH_PERCENT } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/**
 * `FUNDS` may be missing from a theme, or lack single colours; each one then falls back to a
 * general colour.
 */
const { FUNDS } = AppTheme;

/** The colours of what stands on the cards. */
export const fundLook = {
  title: onPage(FUNDS?.title_color ?? AppTheme.MAIN_TXT_COLOR),
  hint: onPage(FUNDS?.sub_font_color ?? AppTheme.ASSIST_FONT_COLOR),
  line: FUNDS?.line_color ?? AppTheme.LINE_COLOR,
  money: onPage(AppTheme.FUND_COLOR),
  /** Money that the site holds. */
  frozen: onPage(AppTheme.FUND_FREE_MONEY_FONT_COLOR),
};

export const { card } = StyleSheet.create({
  card: {
    width: 345 * WIDTH_PERCENT,
    borderRadius: 10,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.08,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 2 },
  },
});
