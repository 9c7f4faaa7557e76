import type { Network } from './network.ts';

type Module = Record<string, unknown>;
type Tell = (error: null, answer?: unknown) => void;

const WINDOW = { width: 375, height: 812, scale: 3, fontScale: 1 };
const PIXELS = { ...WINDOW, width: 1125, height: 2436, densityDpi: 480 };
const VERSION = { major: 0, minor: 88, patch: 2 };
/** The first is only in Expo's own app; of the others the store would take the first it finds. */
export const MISSING = ['ExpoGo', 'PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage'];

const constants = (values: object) => ({ getConstants: () => values });

/** Answers neutrally whatever isn't known, so that a library may ask for more after an update. */
const lenient = (module: Module) =>
  new Proxy(module, {
    get: (known, key) =>
      key in known || typeof key !== 'string' || key === 'then'
        ? known[key as string]
        : () => (key === 'getConstants' ? {} : undefined),
  });

/** React Native's own modules and those of its libraries; `shell` are the operator's, `stored` is what the phone keeps. */
export function nativeModules(
  platform: string,
  network: Network,
  shell: Record<string, Module>,
  stored: Map<string, string>,
) {
  const modules: Record<string, Module> = {
    ...shell,
    NativeMicrotasksCxx: { queueMicrotask },
    PlatformConstants: constants({ Version: 36, osVersion: '26.1', reactNativeVersion: VERSION }),
    DeviceInfo: constants({
      Dimensions:
        platform === 'android'
          ? { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS }
          : { window: WINDOW, screen: WINDOW },
    }),
    SourceCode: constants({
      scriptURL: platform === 'android' ? 'assets://index.android.bundle' : 'file:///app/main.jsbundle',
    }),
    AppState: constants({ initialAppState: 'active' }),
    Networking: platform === 'android' ? network.android : network.ios,
    RNCAsyncStorage: {
      multiGet: (keys: string[], tell: Tell) =>
        tell(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      multiSet: (pairs: [string, string][], tell: Tell) => {
        for (const [key, value] of pairs) stored.set(key, value);
        tell(null);
      },
      multiRemove: (keys: string[], tell: Tell) => {
        for (const key of keys) stored.delete(key);
        tell(null);
      },
      getAllKeys: (tell: Tell) => tell(null, [...stored.keys()]),
    },
  };
  const made = new Map<string, Module>();
  return (name: string) => {
    if (MISSING.includes(name)) return null;
    if (!made.has(name)) made.set(name, lenient(modules[name] ?? {}));
    return made.get(name);
  };
}
