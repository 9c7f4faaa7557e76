/*
 * Holds the app's config to its language packs: the phone's questions and the list for iOS must
 * cover the same languages.
 */
import { languagePacks } from '@/i18n/packs';
import config from './app.config';

it("asks the phone's questions in each of the app's languages", () => {
  const spoken = Object.keys(languagePacks).map((code) => {
    const { language, script } = new Intl.Locale(code).maximize();
    // Only Chinese keeps its script: zh-CN maximizes to zh-Hans-CN and gives zh-Hans, while en-US
    // gives en.
    return language === 'zh' ? `${language}-${script}` : language;
  });
  const asked = Object.keys(config.locales ?? {});
  expect([...asked].sort()).toEqual([...new Set(spoken)].sort());
  expect(config.plugins).toContainEqual([
    'expo-localization',
    expect.objectContaining({ supportedLocales: { ios: asked } }),
  ]);
});
