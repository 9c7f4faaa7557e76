import { type ReactNode, useEffect, useState } from 'react';
import { i18n, loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { inTime } from '@/core/inTime';
import { chooseLanguage } from './chooseLanguage';

const WORDS_PATIENCE = 3000;

/** Holds the app back until it can speak. The start's few texts suffice; the others follow its first picture. */
export function I18nProvider({ children }: { children: ReactNode }) {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    let shown = true;
    const start = async () => {
      const language = await chooseLanguage();
      // Words that keep the app waiting are drawn when they come.
      await inTime(startTranslations(language), WORDS_PATIENCE).catch(() => undefined);
      if (shown) setReady(true);
    };
    void start();
    return () => {
      shown = false;
    };
  }, []);
  useEffect(() => {
    // Failing that, each screen asks again through the main stack's own loading.
    if (ready) loadLanguage(i18n.language).catch(() => undefined);
  }, [ready]);
  return ready ? children : null;
}
