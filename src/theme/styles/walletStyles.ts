import { Platform } from 'react-native';
import type { StyleContext, StyleEntries } from './StyleContext';

type FooterEntry = 'wrapper' | 'customVipWrapper' | 'buttonText';

const ios = Platform.OS === 'ios';

/**
 * The buttons under the fund pages. Operators' sizes left room for a tab bar that once lay over the page; the page ends
 * above it now, so only what these looks have of their own is left.
 */
export function fundFooterStyle(context: StyleContext): StyleEntries<FooterEntry> {
  const { theme, WIDTH_PERCENT, HEIGHT_PERCENT, isIphoneX } = context;
  const pinned = { position: 'absolute', bottom: 0 } as const;
  const buttonText = { fontSize: 17, color: theme.BUTTON_PRIMARY_FONT_COLOR };
  switch (theme.FUNDFOOTERTHEMES) {
    case 2:
      return { wrapper: { width: 345 * WIDTH_PERCENT, backgroundColor: theme.FUND_BOTTOM_COLOR } };
    case 5:
      return { buttonText };
    case 6:
      return {
        customVipWrapper: {
          height: theme.TABBAR_HEIGHT + (isIphoneX ? 60 : 40),
          ...pinned,
          paddingBottom: 10 * HEIGHT_PERCENT,
        },
        buttonText,
      };
    case 7:
      return {
        customVipWrapper: {
          height: isIphoneX ? 45 * HEIGHT_PERCENT + 60 : 65 * HEIGHT_PERCENT + 40,
          ...pinned,
          paddingBottom: 10 * HEIGHT_PERCENT,
        },
      };
    default:
      return {};
  }
}

/** The room under the deposit page. */
export function savingStyle({ theme, WIDTH_PERCENT }: StyleContext): StyleEntries<'customWrapper'> {
  if (theme.SAVINGTHEMES === 1) return { customWrapper: ios ? { paddingBottom: 40 * WIDTH_PERCENT } : {} };
  if (theme.SAVINGTHEMES === 2) return { customWrapper: { paddingBottom: 70 * WIDTH_PERCENT } };
  return {};
}
