/*
 * Stands in for the native side of Expo, so that the app's bundle runs without a phone. Modules
 * are made when first asked for and then kept; each joins the fixed answers in KNOWN with a proxy
 * that invents whatever else is read from it.
 */
import { MISSING } from './nativeModules.ts';

type Members = Record<string, unknown>;

/**
 * A key listed with undefined still counts as known and is read as undefined, not replaced by an
 * invented function.
 */
const KNOWN: Record<string, Members> = {
  ExpoApplication: {
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    androidId: 'a1b2',
    getIosIdForVendorAsync: async () => 'A1-B2',
  },
  ExpoDevice: { deviceName: 'Ann', modelId: 'P1,1', brand: 'Phone', modelName: 'One', osVersion: '16' },
  ExponentConstants: {
    manifest: '{}',
    executionEnvironment: 'bare',
    getWebViewUserAgentAsync: async () => 'Mozilla/5.0',
  },
  ExpoCrypto: {
    getRandomValues: (values: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(values),
    randomUUID: () => crypto.randomUUID(),
  },
  ExpoLocalization: {
    getLocales: () => [{ languageTag: 'zh-CN', languageCode: 'zh', regionCode: 'CN' }],
    getCalendars: () => [{}],
  },
  ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true, type: 'WIFI' }) },
  ExpoUpdates: { isEnabled: false, manifestString: undefined, initialContext: {}, localAssets: {} },
};

class NativeObject {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  emit() {}
  release() {}
}

/** Whatever isn't known is a function that promises nothing, or a class whose objects are as lenient. */
const lenient = (known: Members): object =>
  new Proxy(known, {
    get(_, name) {
      // An invented then would make a module look like a promise, and awaiting it would never end.
      if (name in known || typeof name !== 'string' || name === 'then') return known[name as string];
      function neutral(this: unknown) {
        return new.target ? this : Promise.resolve();
      }
      // Objects made with such a class find unknown methods through this prototype.
      if (/^[A-Z]/.test(name)) neutral.prototype = lenient(new NativeObject() as unknown as Members);
      // Kept, so that reading the same name twice gives the same function or class.
      known[name] = neutral;
      return neutral;
    },
  });

/** What Expo's native side puts into `globalThis.expo`. */
export function expoModules(startAnew: () => void) {
  const modules = new Map<string, object>();
  return {
    EventEmitter: NativeObject,
    SharedObject: NativeObject,
    SharedRef: NativeObject,
    NativeModule: NativeObject,
    reloadAppAsync: async () => startAnew(),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy({} as Record<string, object>, {
      get(_, name: string) {
        if (MISSING.includes(name)) return undefined;
        // The answers are copied onto a new object, so what lenient adds does not end up in KNOWN.
        if (!modules.has(name)) modules.set(name, lenient(Object.assign(new NativeObject(), KNOWN[name])));
        return modules.get(name);
      },
    }),
  };
}
