/*
 * Runs the choice several times in a row against the real cache, since what one start keeps
 * decides the next; the site and the device are mocked.
 */
import { CacheTool } from '@/core/cache/CacheTool';
import { siteConfig } from '@/core/siteConfig';
import { chooseLanguage } from './chooseLanguage';

jest.mock('@/core/siteConfig', () => ({ siteConfig: jest.fn() }));
jest.mock('@/platform/device', () => ({ device: { locale: 'en-US' } }));

it("lets the site's language win at the next start when the site could not be asked at this one", async () => {
  const asked = jest.mocked(siteConfig);
  asked.mockRejectedValueOnce(new Error('no network'));
  // The device's language is used but not kept, which leaves room for the site's below.
  expect(await chooseLanguage()).toBe('en-US');
  asked.mockResolvedValue({ lang: 'vi_VN' });
  expect(await chooseLanguage()).toBe('vi-VN');
  asked.mockResolvedValue({ lang: 'zh_CN' });
  expect(await chooseLanguage()).toBe('vi-VN');
  expect(await CacheTool.getData('lang')).toBe('vi-VN');
});

// Truthy values that are no strings: the kept one is dropped and the site's ignored, leaving the
// device's `en-US`.
it.each([17, true, { code: 'en-US' }])('passes over what is no language: %j', async (odd) => {
  await CacheTool.set('lang', odd as unknown as string);
  jest.mocked(siteConfig).mockResolvedValue({ lang: {} as unknown as string });
  expect(await chooseLanguage()).toBe('en-US');
  expect(await CacheTool.getData('lang')).toBe('en-US');
});
