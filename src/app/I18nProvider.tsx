import { type ReactNode, useEffect, useState } from 'react';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { chooseLanguage } from './chooseLanguage';

/** Holds the app back until it can speak. The start's few texts suffice; the others follow while it starts. */
export function I18nProvider({ children }: { children: ReactNode }) {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    let shown = true;
    const start = async () => {
      const language = await chooseLanguage();
      await startTranslations(language);
      if (shown) setReady(true);
      // Failing that, each screen asks again through the main stack's own loading.
      loadLanguage(language).catch(() => undefined);
    };
    void start();
    return () => {
      shown = false;
    };
  }, []);
  return ready ? children : null;
}
