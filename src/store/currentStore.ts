import { runtime } from '@/core/runtime';
import type { AppStore } from './createReduxStore';

/** The live store, for code that is no screen. Ask at each use: a restart after a crash replaces it. */
export function currentStore(): AppStore {
  if (!runtime.CurrentStore) throw new Error('the store is built when the root component mounts');
  return runtime.CurrentStore as AppStore;
}
