import { loadLanguage, setLanguage } from '@/core/i18n/i18n';
import type { AppStore } from '@/store/createReduxStore';

/** Lets the app speak the language that the store names, as soon as its texts have come. */
export function followLanguage(store: AppStore): void {
  let wanted = '';
  store.subscribe(() => {
    const { lang } = store.getState().config;
    if (!lang || lang === wanted) return;
    wanted = lang;
    loadLanguage(lang).then(
      () => {
        // Another one may have been chosen while these texts were on their way.
        if (lang === wanted) setLanguage(lang);
      },
      () => {
        // With the store's next change they are asked for again.
        if (lang === wanted) wanted = '';
      },
    );
  });
}
