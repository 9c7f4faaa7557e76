import { Platform } from 'react-native';
import { centred, type StyleContext, type StyleEntries } from './StyleContext';

type FooterEntry = 'wrapper' | 'customVipWrapper' | 'customListWrapper' | 'customFundWrapper' | 'buttonText';

const ios = Platform.OS === 'ios';

/** The buttons under the fund pages. */
export function fundFooterStyle(context: StyleContext): StyleEntries<FooterEntry> {
  const { theme, WIDTH_PERCENT, HEIGHT_PERCENT, isIphoneX } = context;
  const bar = theme.TABBAR_HEIGHT;
  const pinned = { position: 'absolute', bottom: 0 } as const;
  const atTop = { alignItems: 'flex-start' } as const;
  const buttonText = { fontSize: 17, color: theme.BUTTON_PRIMARY_FONT_COLOR };
  switch (theme.FUNDFOOTERTHEMES) {
    case 1:
      return { customVipWrapper: { height: 100, ...atTop, paddingTop: 15 } };
    case 2:
      return {
        wrapper: {
          width: 345 * WIDTH_PERCENT,
          backgroundColor: theme.FUND_BOTTOM_COLOR,
          flexDirection: 'row',
          ...centred,
          height: 65,
          marginBottom: 50,
        },
      };
    case 3:
      return { customVipWrapper: { height: 80, ...atTop, paddingTop: 15 } };
    case 4:
      return {
        customVipWrapper: { height: 65 * HEIGHT_PERCENT },
        customListWrapper: { maxHeight: 380 * HEIGHT_PERCENT },
        customFundWrapper: { marginBottom: ios ? 40 : 0 },
      };
    case 5:
      return {
        customVipWrapper: { height: bar + (isIphoneX ? 90 : 55), paddingTop: 15 * HEIGHT_PERCENT, ...atTop },
        buttonText,
      };
    case 6:
      return {
        customVipWrapper: {
          height: bar + (isIphoneX ? 60 : 40),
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
    case 8:
      return {
        customVipWrapper: { height: bar + (isIphoneX ? 60 : 25), paddingTop: 15 * HEIGHT_PERCENT, ...atTop },
      };
    case 9:
      return {
        customVipWrapper: {
          height: bar + (isIphoneX ? 30 : 25),
          ...pinned,
          paddingBottom: 12 * HEIGHT_PERCENT,
        },
        customListWrapper: { marginBottom: 55 * HEIGHT_PERCENT },
      };
    case 10:
      return { customVipWrapper: { marginBottom: 60 * HEIGHT_PERCENT } };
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
