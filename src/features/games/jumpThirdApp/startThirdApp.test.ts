/*
 * Checks `startThirdApp` on both systems, first with the app present and then without it. Store,
 * cache and line are filled before each run, as the link draws on all three. The two platform
 * modules are mocked, so the finished link and the download address can be read from their calls.
 */
import { CacheTool } from '@/core/cache/CacheTool';
import { setCurrent } from '@/core/line/currentLine';
import { runtime } from '@/core/runtime';
import { openAddress } from '@/platform/openAddress';
import { thirdApps } from '@/platform/thirdApp';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import { startThirdApp } from './startThirdApp';

jest.mock('@/platform/openAddress', () => ({ openAddress: jest.fn(async () => 'opened') }));
// `system` is a plain field here, so that each run can set its own.
jest.mock('@/platform/thirdApp', () => ({
  thirdApps: { system: 'ios', ownName: 'My App', open: jest.fn() },
}));

const app = {
  iosAppId: 'ball',
  iosDownloadItms: 'https://get/ios',
  androidAppId: 'com.ball',
  androidDownload: 'https://get/android',
  token: 'T1',
  merchant: 'm',
  agent: 'a',
  extend: 'é',
};
/**
 * Both orders end with these fields. This `sid` is the session from the cache, not the site's 270,
 * which goes into Android's `appId`.
 */
const LINE = 'sid=U1&httpType=https&host=site.example&port=8989&ip=203.0.113.7';

beforeEach(async () => {
  const store = createReduxStore();
  runtime.CurrentStore = store;
  store.dispatch(update_user({ isLogin: true, username: 'ming' }));
  await CacheTool.set('userToken', 'U1');
  const line = { currentHttpType: 'https', currentHost: 'site.example', currentPort: '8989' };
  setCurrent({ s: 'key', sid: '270', currentIP: '203.0.113.7', ...line }, true);
});

it.each([
  [
    'ios',
    'https://get/ios',
    `ball://token=T1&username=ming&merchant=m&agent=a&appId=key&appName=My%20App&extend=%C3%A9&${LINE}`,
  ],
  [
    'android',
    'https://get/android',
    `open://com.ball/source?appId=com.quenta.lumaset.sid270&username=ming&token=T1&extend=%C3%A9&merchant=m&agent=a&${LINE}`,
  ],
] as const)(
  'hands the session to the app on %s, or leads to its download',
  async (system, download, link) => {
    thirdApps.system = system;
    // An earlier run ends with a download, and that call must not count in this one.
    jest.mocked(openAddress).mockClear();
    jest.mocked(thirdApps.open).mockResolvedValueOnce(true);
    expect(await startThirdApp(app)).toBe(true);
    expect(thirdApps.open).toHaveBeenLastCalledWith(link);
    expect(openAddress).not.toHaveBeenCalled();

    jest.mocked(thirdApps.open).mockResolvedValueOnce(false);
    expect(await startThirdApp(app)).toBe(false);
    expect(openAddress).toHaveBeenCalledWith(download);
  },
);
