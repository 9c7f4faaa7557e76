import { languagePacks } from '@/i18n/packs';
import config from './app.config';

it("tells iPhones each of the app's languages", () => {
  const spoken = Object.keys(languagePacks).map((code) => {
    const { language, script } = new Intl.Locale(code).maximize();
    return language === 'zh' ? `${language}-${script}` : language;
  });
  expect(config.plugins).toContainEqual([
    'expo-localization',
    expect.objectContaining({ supportedLocales: { ios: spoken } }),
  ]);
});
