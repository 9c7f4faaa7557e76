/*
 * Checks how settings reach the two places that keep them, infoSettings and the request layer's
 * Global. A whole configuration writes to both, while a single setter leaves Global's language and
 * the picture path alone. Both are module state that outlives a test, so the order of calls within
 * each test matters.
 */
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import type { Transport } from '@/core/http/types';
import type { CurrentLine } from '@/core/line/types';
import { type InfoConfig, setConfigInfo, setIsLogin, setLang, setThemes } from './boundary';
import { infoSettings } from './infoSettings';
import { Global, getUrlPath } from './request/Global';

/**
 * Leaves out imgUrl, baseUrl and isClient, so a test sees what becomes of them when a
 * configuration doesn't name them.
 */
const config = (differences: Partial<InfoConfig> = {}): InfoConfig => ({
  host: { host: 'site.test' },
  siteInfo: { currentIP: '192.0.2.1', currentPort: '443' } as CurrentLine,
  themes: 'blueWhite',
  lang: 'zh-CN',
  goLogin: () => undefined,
  loginOut: () => undefined,
  httpServer: {} as Transport,
  ...differences,
});

test('a second configuration leaves nothing of the first', () => {
  setConfigInfo(config({ imgUrl: 'https://cdn.test', baseUrl: 'https://info.test', isClient: true }));
  expect(getUrlPath('/info-api/x')).toBe('https://info.test/info-api/x');
  expect(infoSettings._onGetimgUrl('x')).toBe('https://cdn.test/ftl/info/imgs/blueWhite/webp/x.webp');

  // Merging this into the first configuration would keep the old addresses; instead they fall back
  // to '' and paths turn relative.
  const next = config({ themes: 'black' });
  setConfigInfo(next);
  expect(Global.httpServer).toBe(next.httpServer);
  expect(getUrlPath('/info-api/x')).toBe('/info-api/x');
  expect(infoSettings).toMatchObject({ _siteInfo: next.siteInfo, imgUrl: '', _isClient: false });
  expect(infoSettings._onGetimgUrl('x')).toBe('/ftl/info/imgs/black/webp/x.webp');
  // With true as second argument the folder is common, whatever the theme.
  expect(infoSettings._onGetimgUrl('x', true)).toBe('/ftl/info/imgs/common/webp/x.webp');
});

test('a single setting changes neither the pictures nor the language of requests', async () => {
  // Puts blueWhite back, since the test before ended on black.
  setConfigInfo(config());
  setThemes('black');
  setLang('en-US');
  expect(infoSettings).toMatchObject({ _themes: 'black', _lang: 'en-US' });
  expect(await CacheTool.getData('_lang')).toBe('en-US');
  expect(infoSettings._onGetimgUrl('x')).toContain('/blueWhite/');
  expect(Global.lang).toBe('zh-CN');
});

test('only a login is announced', async () => {
  const announced = jest.fn();
  const stop = appEvents.on('login_succ', announced);
  setIsLogin(true, 'tester');
  expect(infoSettings).toMatchObject({ isLogin: true, username: 'tester' });
  // A login without a name empties the one before, yet is announced too.
  setIsLogin(true);
  expect(infoSettings.username).toBe('');
  expect(announced).toHaveBeenCalledTimes(2);
  // Signs out while the listener is still attached, or the count of 2 would prove nothing.
  setIsLogin(false, '');
  stop();
  expect(announced).toHaveBeenCalledTimes(2);
  expect(infoSettings.isLogin).toBe(false);
  expect(await CacheTool.getData('_isLogin')).toBe(false);
});
