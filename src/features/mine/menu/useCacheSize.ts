import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { CacheTool } from '@/core/cache/CacheTool';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { pictureCache } from '@/platform/pictureCache';

const MEGABYTE = 1024 * 1024;

/** How many megabytes of pictures the device keeps, and the way to be rid of them and of the line chosen last. */
export function useCacheSize(): [megabytes: number, clean: () => Promise<void>] {
  const [size, setSize] = useState(0);
  const measure = useCallback(() => {
    pictureCache.size().then(
      (bytes) => setSize(Math.round((bytes / MEGABYTE) * 100) / 100),
      () => undefined,
    );
  }, []);
  useFocusEffect(measure);
  const clean = async () => {
    try {
      await pictureCache.clear();
      // The next start looks for the best line again, and asks for the language as the first one did.
      await Promise.all(
        (['per_urlsCache', 'isSetLang', 'isFirstOpenApp'] as const).map((key) => CacheTool.remove(key)),
      );
    } catch {
      AppToast.error(t('view.local.common.operatedFail'));
      return;
    }
    setSize(0);
    AppToast.success(t('view.local.minePage.cacheCleaned'), 2);
  };
  return [size, clean];
}
