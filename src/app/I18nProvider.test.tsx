/*
 * Checks that the children appear once the provider's three seconds are up, even when the first
 * texts of a language never arrive.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { languagePacks } from '@/i18n/packs';
import { I18nProvider } from './I18nProvider';

type LanguageLoader = NonNullable<(typeof languagePacks)[string]>;

function Start() {
  useLanguage();
  return <Text>{t('view.local.lineDetection.retry')}</Text>;
}

it('does not wait for the first words of a language for ever', async () => {
  await CacheTool.set('lang', 'en-US');
  // A promise that never settles leaves the time limit as the one thing that can end the wait.
  jest.spyOn(languagePacks['en-US'] as LanguageLoader, 'startUp').mockReturnValue(new Promise(() => {}));
  await render(<Start />, { wrapper: I18nProvider });
  expect(await screen.findByText('Please click and try again')).toBeOnTheScreen();
});
