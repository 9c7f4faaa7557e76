/*
 * Varies `tarvesk` into `tarvesk-vip`, largely by layout switches: `TABBARTHEMES`,
 * `FUNDFOOTERTHEMES` and `SAVINGTHEMES` choose variants in `tabBarStyle`, `fundFooterStyle` and
 * `savingStyle`.
 */
import { varyPalette } from '../engine/varyPalette';
import tarvesk from './tarvesk';

const tarveskVip = varyPalette(tarvesk, {
  TEMPLATE_NAME: 'tarvesk-vip',
  TABBAR_HEIGHT: 50,
  IS_MARGIN_BOTTOM: false,
  TABBARTHEMES: 4,
  FUNDFOOTERTHEMES: 2,
  SAVINGTHEMES: 1,
  LINE_COLOR: '#8C9098',
  FUNDS: { title_color: '#EECD05', sub_font_color: '#CCCCCC' },
  PRAMOTION_STATE_OWN_STYLE: { backgroundColor: '#ffffff' },
});

export default tarveskVip;
