/*
 * Varies `quinmar627` into `quinmar-vip`, mixing colours of its own, the dark legacy VIP colours
 * and one VIP value read back from `quinmar627`.
 */
import { getLegacyVipColors } from '../engine/getLegacyVipColors';
import { varyPalette } from '../engine/varyPalette';
import quinmar627 from './quinmar_627';

/**
 * Order matters here: the two VIP keys after the `getLegacyVipColors` spread win over the same
 * keys in it. Above the spread they could be overwritten.
 */
const quinmarVip = varyPalette(
  quinmar627,
  {
    TEMPLATE_NAME: 'quinmar-vip',
    LINE_COLOR: 'rgba(255,255,255,0.2)',
    WARNING_FONT_COLOR: '#14805E',
    BANNER_DOT_BG_COLOR: '#4E504F',
    BANNER_DOT_BG_ACTIVE_COLOR: '#FFEB00',
    SAVING_PROMOTION: '#14805E',
    FUNDS: { title_color: '#E2E2E2', sub_font_color: '#9FA9A4', line_color: 'rgba(255,255,255,0.2)' },
    TABBAR_SERVICE_ICON: require('@/images/tabBar/tab_bar_icon_recharge_customer_service.webp'),
    TABBAR_SERVICE_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_customer_service_active.webp'),
    HOT_MODULE_BG: require('@/images/hot_module_bg.webp'),
    ...getLegacyVipColors('dark'),
    VIP_HEADER_BG: quinmar627.VIP_HEADER_BG,
    VIP_PRIMARY_BGC_COLOR: '#121512',
  },
  { open: ['RECOMMEND_BTNCOLOR', 'FUND_API_ITEM_COLOR'], without: ['DEPOSIT_LINE_COLOR'] },
);

export default quinmarVip;
