/*
 * Gives the fixed pictures and colours of the VIP pages, in a light or a dark variant.
 * `definePalette` spreads this set after the operator's own palette and before `vipColours`, so it
 * beats the former and yields to the latter.
 */
import type { ThemeRecord } from '../Theme';

/** The VIP pages of an operator palette; anything but "light" gives the dark look. */
export function getLegacyVipColors(mode = 'light') {
  // Left out, the mode is "light"; any other word, such as "night", counts as dark without an
  // error.
  const light = mode === 'light';
  return {
    VIP_TOP_BG: require('@/images/vip/vipbenefits_img_topbg.webp'),
    VIP_ICON_ADVANCE_BONUS: require('@/images/vip/vipbenefits_img_promotionbonus.webp'),
    VIP_ICON_WEEKLY_BONUS: require('@/images/vip/vipbenefits_img_weeklybonus.webp'),
    VIP_ICON_MONTHLY_BONUS: require('@/images/vip/vipbenefits_img_monthlybonus.webp'),
    VIP_WARN_TEXT_COLOR: '#fcb308',
    VIP_WHITE_TEXT_COLOR: '#ffffff',
    VIP_HEADER_BG: ['#222633', '#222633'],
    VIP_LINE_BLOCK: light ? 'rgba(204, 204, 204, 0.15)' : 'rgba(255, 255, 255, 0.1)',
    VIP_SHORT_LINE_BLOCK: light ? 'rgba(230, 230, 230, 1)' : 'rgba(255, 255, 255, 0.1)',
    VIP_TITLE_COLOR: light ? '#333333' : '#ffffff',
    VIP_WEAK_TEXT_COLOR: light ? '#999999' : '#918f8e',
    VIP_PLACEHOLDER_TEXT_COLOR: light ? '#cccccc' : '#585351',
    VIP_INPUT_BGC_COLOR: light ? '#ffffff' : '#242121',
    VIP_PRIMARY_BGC_COLOR: light ? '#ffffff' : '#151313',
  } satisfies ThemeRecord;
}
