/*
 * Runs the gallery as a root component with its own store, navigation and overlays. The page's
 * query steers it: `lang` picks the language and `gallery` becomes the `first` of `Gallery`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { FALLBACK, loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { runtime } from '@/core/runtime';
import { createReduxStore } from '@/store/createReduxStore';
import Gallery from './Gallery';

const asked = new URLSearchParams(globalThis.location?.search);

function GalleryApp() {
  // Passed, not called: React makes the store at the first render and keeps it.
  const [store] = useState(createReduxStore);
  const [ready, setReady] = useState(false);
  useEffect(() => {
    // Set before the translations load, so the store is already in `runtime` when the gallery is
    // first drawn.
    runtime.CurrentStore = store;
    const language = asked.get('lang') ?? FALLBACK;
    const start = async () => {
      await startTranslations(language);
      await loadLanguage(language);
      setReady(true);
    };
    void start();
  }, [store]);
  if (!ready) return null;
  return (
    <Provider store={store}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Gallery first={asked.get('gallery') ?? undefined} />
      </NavigationContainer>
      <OverlayView />
    </Provider>
  );
}

registerRootComponent(GalleryApp);
