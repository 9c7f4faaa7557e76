import { BaseColor } from '../engine/BaseColor';
import { specialDarkColors } from '../engine/commonColors';
import { commonCommonColors, commonCommonSpecialColors, commonSpecialColors } from '../engine/tabBarDefaults';
import type { Theme, ThemeRecord } from '../Theme';

/** What tells one scheme from the others. */
type SchemeColours = Pick<Theme, 'SKIN_TYPE' | 'VIP_HEADER_BG' | 'COLOR_1' | 'COLOR_2' | 'COLOR_3'> &
  Required<Pick<Theme, 'INFO_TYPE' | 'COLOR_D' | 'COLOR_R' | 'COLOR_S' | 'COLOR_W'>>;

/** Builds a colour scheme; its semantic keys follow only when a build takes it. */
export function v5Scheme(
  base: 'light' | 'dark' | 'warmDark',
  colours: SchemeColours,
  extras: ThemeRecord | ((theme: ThemeRecord) => ThemeRecord) = {},
): BaseColor {
  return BaseColor.theme(base === 'light' ? 'light' : 'dark')
    .extends(base === 'warmDark' ? specialDarkColors : {})
    .extends({ TEMPLATE: 'v5', ...colours })
    .extends(commonCommonColors)
    .extends(commonCommonSpecialColors)
    .extends(extras)
    .extends(commonSpecialColors);
}

/** Most dark schemes frame an opened message in their line colour. */
export const inboxBorder = (theme: ThemeRecord): ThemeRecord => ({ INBOX_DETAIL_BORDER: theme.COLOR_8 });
