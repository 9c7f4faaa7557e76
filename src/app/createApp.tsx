import { registerRootComponent } from 'expo';
import { useEffect } from 'react';
import { AppRegistry } from 'react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { Service } from '@/core/line/Service';
import { runtime } from '@/core/runtime';
import { holdSplash } from '@/platform/splash';
import { startAnew } from '@/platform/updates';
import type { AppStore } from '@/store/createReduxStore';
import { AppRoot } from './AppRoot';
import { followLanguage } from './followLanguage';
// A phone runs a module when it is first used. This one has to hear of every game, so it runs at once.
import '@/core/session';

/** Under this name an operator's own shell starts the app; a shell made by `expo prebuild` says "main". */
const SHELL_NAME = 'v5';

function onStore(store: AppStore): void {
  runtime.CurrentStore = store;
  followLanguage(store);
}

let hasEnded = false;

/**
 * Android ends the window of an app that is swiped away, but may keep its scripts for the next one, with all that they
 * know: a lock passed already, a game still open. Whoever opens the app then is to find it as after any other end.
 */
function App() {
  useEffect(() => {
    if (hasEnded) startAnew().catch(() => undefined);
    return () => {
      hasEnded = true;
    };
  }, []);
  return <AppRoot onStore={onStore} />;
}

export function createApp(): void {
  holdSplash();
  CacheTool.start();
  for (const leftover of ['guestPassword', 'realName'] as const) void CacheTool.remove(leftover);
  runtime.CurrentService = new Service();
  AppRegistry.registerComponent(SHELL_NAME, () => App);
  registerRootComponent(App);
}
