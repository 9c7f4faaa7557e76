/** The look of this build, made once when the app loads. */
export const AppTheme = Object.freeze({
  TEMPLATE: 'v5',
  SKIN_TYPE: 'black',
  INFO_TYPE: 'black',
  DARKCOLOR: true,
  MAIN_BG_COLOR: '#16191d',
  MAIN_TXT_COLOR: '#ffffff',
  PRIMARY_BTN: '#1766bb',
  SECTION_COLOR: '#222633',
  TOAST_BG_COLOR: 'rgba(0,0,0,0.5)',
  TOAST_TITLE_COLOR: '#ffffff',
});
