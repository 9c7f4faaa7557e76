/*
 * Derives a palette from `belmora` with another accent and a taller tab bar. The accent '#0B57D0'
 * is written out under five keys that nothing links, so a new accent has to be put in each of
 * them.
 */
import { varyPalette } from '../engine/varyPalette';
import belmora from './belmora';

/**
 * Changes are merged one level deep: `FUNDS` replaces belmora's whole group, so a field left out
 * here is not inherited.
 */
const belmoraVip = varyPalette(
  belmora,
  {
    TEMPLATE_NAME: 'belmora-vip',
    TABBAR_HEIGHT: 60,
    IS_MARGIN_BOTTOM: 60,
    NEWBUBBLETHEMES: 4,
    FUNDFOOTERTHEMES: 1,
    BANNER_DOT_BG_COLOR: '#D6E4F5',
    BANNER_DOT_BG_ACTIVE_COLOR: '#0B57D0',
    GAME_LOADING_FILLEDCOLOR: '#0B57D0',
    SHARE_FRIEND_TAB_ACTIVE_TXT_COLOR: '#0B57D0',
    SHARE_FRIEND_TAB_UNDERLINE_COLOR: '#0B57D0',
    WITHDRAWAL_TYPE_ACTIVE_COLOR: '#0B57D0',
    FUNDS: { title_color: '#1B2A3A', sub_font_color: '#5F6B7A', line_color: '#D6E4F5' },
    TABBAR_HOME_ICON: require('@/images/tabBar/tab_bar_icon_vipHome.webp'),
    TABBAR_HOME_SELECTED_ICON: require('@/images/tabBar/tab_bar_icon_vipHome.webp'),
    HOT_MODULE_BG: require('@/images/hot_module_bg.webp'),
  },
  { open: ['RECOMMEND_BTNCOLOR'] },
);

export default belmoraVip;
