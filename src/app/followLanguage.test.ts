/*
 * Drives a real store through three language changes while the English texts first fail, then come
 * late, to show that the last choice wins.
 */
import { i18n, startTranslations } from '@/core/i18n/i18n';
import { languagePacks } from '@/i18n/packs';
import { setLanguage as chooseLanguage, updateBase } from '@/store/actions/homeActions';
import { createReduxStore } from '@/store/createReduxStore';
import { followLanguage } from './followLanguage';

/**
 * Lets the promise callbacks that are already waiting run before the test goes on.
 */
const soon = () => new Promise(setImmediate);

it('speaks the language chosen last, however its texts arrive', async () => {
  await startTranslations('zh-CN');
  const english = languagePacks['en-US'];
  if (!english) throw new Error('no English texts');
  let give = () => {};
  const load = jest
    .spyOn(english, 'whole')
    .mockRejectedValueOnce(new Error('no network'))
    .mockReturnValueOnce(
      new Promise((resolve) => {
        give = () => resolve({});
      }),
    );
  const store = createReduxStore();
  followLanguage(store);

  store.dispatch(chooseLanguage('en-US'));
  await soon();
  // A change that has nothing to do with language is enough to ask for the failed texts again.
  store.dispatch(updateBase({ multiTitle: 'anything' }));
  expect(load).toHaveBeenCalledTimes(2);

  store.dispatch(chooseLanguage('zh-CN'));
  await soon();
  // English arrives after Chinese was chosen, so it must not take over.
  give();
  await soon();
  expect(i18n.language).toBe('zh-CN');

  store.dispatch(chooseLanguage('en-US'));
  await soon();
  expect(i18n.language).toBe('en-US');
});
