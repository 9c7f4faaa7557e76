/*
 * Checks how sizes are written and what happens after a member agrees to download. The second part
 * fakes the clock, the link opener and the exit, so that it can tell an app that makes way from
 * one that stays. Each test sets its own platform, since the address and the need for a site both
 * depend on it.
 */
import { Linking } from 'react-native';
import { setCurrent } from '@/core/line/currentLine';
import { AppToast } from '@/core/overlay/AppToast';
import { device } from '@/platform/device';
import { exitApp } from '@/platform/exitApp';
import { onSureDownLoadClick } from './onSureDownLoadClick';
import { sizeText } from './sizeText';

jest.mock('@/platform/exitApp', () => ({ exitApp: jest.fn() }));

// The step to the next unit needs more than 1024, so exactly 1024 remains in bytes. 5 * 1024 ** 2
// is divided twice, through 5120 KB to 5 MB, and past TB there is no unit left, so the number just
// grows.
test.each([
  [0, '0.00Byte'],
  [1024, '1024.00Byte'],
  [1536, '1.50KB'],
  [5 * 1024 ** 2, '5.00MB'],
  [5000 * 1024 ** 4, '5000.00TB'],
  [undefined, '--'],
])('%p bytes read %p', (bytes, text) => {
  expect(sizeText(bytes)).toBe(text);
});

describe('the download', () => {
  const openURL = jest.spyOn(Linking, 'openURL');
  const update = { versionCode: 2, forceVersion: 1, appUrl: 'apps.example/ios/', versionName: '1.2.0' };

  beforeEach(() => {
    jest.useFakeTimers();
    jest.mocked(exitApp).mockClear();
    // The reset also drops a rejection that an earlier test has set; links open without trouble
    // unless a test says otherwise.
    openURL.mockReset().mockResolvedValue(undefined);
    jest.spyOn(AppToast, 'info').mockImplementation();
    jest.spyOn(AppToast, 'error').mockImplementation();
    // The site's code becomes both a folder and a part of the file name in the iOS address below.
    setCurrent({ code: '123' }, true);
  });
  afterEach(() => jest.useRealTimers());

  it.each([
    [
      'ios',
      undefined,
      'itms-services://?action=download-manifest&url=https://apps.example/ios/1.2.0/123/app_123_1.2.0.plist',
    ],
    ['android', 'site.example', 'http://site.example'],
  ] as const)(
    'opens on %s what has the new version, and the app makes way',
    async (platform, siteUrl, address) => {
      jest.replaceProperty(device, 'platform', platform);
      await onSureDownLoadClick(update, siteUrl);
      expect(openURL.mock.calls).toEqual([[address]]);
      // The exit waits for its timer of 3000 ms, so the link opens first and the app ends later.
      expect(exitApp).not.toHaveBeenCalled();
      jest.advanceTimersByTime(3000);
      expect(exitApp).toHaveBeenCalledTimes(1);
    },
  );

  it('lets the member stay who comes back to an app whose clocks stood still', async () => {
    jest.replaceProperty(device, 'platform', 'android');
    await onSureDownLoadClick(update, 'site.example');
    // Moves the time of day without firing the timer. When it does fire, at least 60 000 ms have
    // passed, more than the 6000 up to which the app still exits.
    jest.setSystemTime(Date.now() + 60_000);
    jest.runAllTimers();
    expect(exitApp).not.toHaveBeenCalled();
  });

  it('leaves the member in the app when nothing could be opened', async () => {
    jest.replaceProperty(device, 'platform', 'android');
    // Android without a site gives up before opening anything, with a notice. The second attempt
    // fails while opening, which skips the exit timer and shows an error instead.
    await onSureDownLoadClick(update, '');
    expect(AppToast.info).toHaveBeenCalledTimes(1);
    openURL.mockRejectedValue(new Error('no browser'));
    await onSureDownLoadClick(update, 'site.example');
    expect(AppToast.error).toHaveBeenCalledTimes(1);
    jest.runAllTimers();
    expect(exitApp).not.toHaveBeenCalled();
  });
});
