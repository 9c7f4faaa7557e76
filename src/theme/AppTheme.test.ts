/*
 * Checks the finished theme of the default build, after buildTheme has expanded the black scheme
 * and reduced its page fills to single colours.
 */
import { AppTheme } from './AppTheme';

test('this build looks as its scheme says', () => {
  // Keys not listed here may change freely, but a listed array must match in full, length
  // included.
  expect(AppTheme).toMatchObject({
    TEMPLATE: 'v5',
    SKIN_TYPE: 'black',
    INFO_TYPE: 'black',
    DARKCOLOR: true,
    STATUSBAR: 'dark-content',
    MAIN_TXT_COLOR: '#ffffff',
    MAIN_BG_COLOR: '#16191d',
    PRIMARY_BTN: '#1766bb',
    LINE_COLOR: '#303648',
    SECTION_COLOR: '#222633',
    NAV_COLORS: ['#29303e', '#1c1f29'],
    VIP_HEADER_BG: ['#29303e', '#29303e'],
    TOAST_BG_COLOR: '#000000',
    BUTTON_ASSIST_FONT_COLOR: '#878c9a',
    CONTACT_SERVICE_FONT_COLOR: '#409CFF',
    SIGN: { button_color: ['#1766bb', '#1766bb'] },
    DEPOSIT_CHANNEL_ACTIVE: {
      border: '#409cff',
      background: '#1b2d40',
      lineColor: '#9698A0',
      fontColor: '#409cff',
    },
    DAILY_SIGN_BG_COLOR: ['#ffffff', '#FDEBCD'],
    INBOX_DETAIL_BORDER: 'rgba(255, 255, 255, 0.2)',
    TABBAR_HEIGHT: 50,
    TABBAR_FONT_SIZE: 9,
    TABBAR_ICON_SIZE: 18,
  });
  expect(AppTheme.TEMPLATE_NAME).toBeUndefined();
  // Looks at key names, not values, so even a key ending in THEMES that holds undefined would fail
  // here.
  expect(Object.keys(AppTheme).filter((key) => key.endsWith('THEMES'))).toEqual([]);
});

test('nobody can change it', () => {
  expect(Object.isFrozen(AppTheme)).toBe(true);
});
