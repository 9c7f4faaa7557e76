import type { ThemeRecord } from '../Theme';

/** The palette that every builder theme starts from. */
export const commonColors = {
  COLOR_0: '#ffffff',
  COLOR_1: ['rgba(213, 38, 31, 1)', 'rgba(160, 21, 15, 1)'],
  COLOR_2: '#1766bb',
  COLOR_3: '#409cff',
  COLOR_4: '#4cd964',
  COLOR_5: '#ffffff',
  COLOR_6: '#878c9a',
  COLOR_7: '#606474',
  COLOR_8: 'rgba(255, 255, 255, 0.2)',
  COLOR_9: '#303648',
  COLOR_10: '#222633',
  COLOR_A: '#fcb308',
  COLOR_B: '#ffeb00',
  COLOR_C: '#ff4d4d',
  COLOR_D: 'rgba(23, 41, 177, 0.2)',
  COLOR_E: 'rgba(0, 0, 0, 0.5)',
  COLOR_F: 'rgba(0, 0, 0, 0.5)',
  COLOR_G: '#ffffff',
  COLOR_H: '#f6f6f6',
  COLOR_I: '#999999',
  COLOR_J: '#333333',
  COLOR_K: '#f5f5f5',
  COLOR_L: '#cccccc',
  COLOR_M: '#f5f5f5',
  COLOR_N: 'rgba(255, 255, 255, 0.6)',
  COLOR_O: 'rgba(255, 255, 255, 0.3)',
  COLOR_P: 'rgba(255, 255, 255, 0.1)',
  COLOR_Q: 'rgba(96, 100, 116, 0.15)',
  COLOR_R: 'rgba(64, 156, 255, 0.15)',
  COLOR_S: 'rgba(23, 102, 187, 0.6)',
  COLOR_T: '#8d5547',
  COLOR_U: '#ffe1b1',
  COLOR_V: ['rgba(252, 158, 8, 1)', 'rgba(255, 77, 77, 1)'],
  COLOR_W: '#262C39',
  STATUSBAR: 'dark-content',
  DARKCOLOR: true,
} satisfies ThemeRecord;

/** Laid over the common palette for a light theme. */
export const commonLightColors = {
  COLOR_5: '#333333',
  COLOR_6: '#999999',
  COLOR_7: '#cccccc',
  COLOR_8: '#e6e6e6',
  COLOR_9: '#f5f5f5',
  COLOR_10: '#ffffff',
  COLOR_H: '#f5f5f5',
  COLOR_Q: 'rgba(204, 204, 204, 0.15)',
  MODAL_FULL_TITLE_FONT_COLOR: '#333333',
  ASSIST_FONT_COLOR: '#999999',
  HELPER_FONT_COLOR: '#333333',
  HOT_MODULE_BG: require('@/images/hot_module_bg.webp'),
  STATUSBAR: 'light-content',
  DARKCOLOR: false,
} satisfies ThemeRecord;

/** Laid over the common palette for a dark theme. */
export const commonDarkColors = {
  COLOR_F: '#000000',
  COLOR_G: '#16191d',
  COLOR_M: '#30344b',
  MODAL_FULL_TITLE_FONT_COLOR: '#ffffff',
  ASSIST_FONT_COLOR: '#878c9a',
  HOT_MODULE_BG: require('@/images/hot_module_bg_dark.webp'),
  HELPER_FONT_COLOR: '#ffffff',
} satisfies ThemeRecord;

/** Warmer greys, laid over the dark palette by some schemes. */
export const specialDarkColors = {
  COLOR_5: '#FFFFFF',
  COLOR_6: '#918f8e',
  COLOR_7: '#585351',
  COLOR_9: '#242121',
  COLOR_10: '#242121',
  COLOR_G: '#151313',
  COLOR_M: '#242121',
  COLOR_Q: 'rgba(88, 83, 81, 0.15)',
} satisfies ThemeRecord;
