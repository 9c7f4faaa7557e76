import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, Script } from 'node:vm';
import { expoModules } from './expoModules.ts';
import { nativeModules } from './nativeModules.ts';
import { makeNetwork } from './network.ts';
import { Screen } from './Screen.ts';

type Run = (...given: unknown[]) => void;
type Callable = Record<string, (...given: unknown[]) => void>;

/** Browsers and Node have them, the phones' engine has not. A library that needs one fails here too. */
const MISSING_BUILT_INS = `
  for (const name of ['toReversed', 'toSorted', 'toSpliced', 'with']) delete Array.prototype[name];
  delete Object.groupBy;
  delete Map.groupBy;
`;

/**
 * Runs a phone's bundle with nothing but what the phone's engine has, and plays the native side. `watch` is handed the
 * engine's globals before the bundle runs. What the app keeps is in `stored`, for the next start.
 */
export function startPhone(
  platform: string,
  folder: string,
  site: string,
  siteConfig: object,
  watch: (engine: Record<string, unknown>, screen: Screen) => void = () => {},
  stored = new Map<string, string>(),
) {
  const complaints: string[] = [];
  const complain = (...said: unknown[]) => {
    complaints.push(said.map((part) => (part as Error)?.stack ?? String(part)).join(' '));
  };
  let isOn = true;
  const timers = new Set<NodeJS.Timeout>();
  const start = (timer: NodeJS.Timeout) => {
    timers.add(timer);
    return Number(timer);
  };
  const later = (run: Run, delay = 0, ...given: unknown[]) =>
    isOn ? start(setTimeout(run, delay, ...given)) : 0;
  const stopTimer = (timer: number) => clearTimeout(timer);

  const callable: Record<string, () => Callable> = {};
  const tell = (event: string, answer: unknown) => {
    if (isOn) callable.RCTDeviceEventEmitter?.().emit?.(event, answer);
  };
  const network = makeNetwork(site, tell);
  const shell = { RNSitesConfigModule: { siteConfigBack: async () => siteConfig } };
  const moduleNamed = nativeModules(platform, network, shell, stored);
  const screen = new Screen(complain, later);
  let restarts = 0;

  const engine = createContext({
    HermesInternal: { hasPromise: () => true },
    TextEncoder,
    TextDecoder,
    atob,
    btoa,
    queueMicrotask,
    setTimeout: later,
    setInterval: (run: Run, delay: number) => (isOn ? start(setInterval(run, delay)) : 0),
    setImmediate: (run: Run, ...given: unknown[]) => later(run, 0, ...given),
    requestAnimationFrame: (run: Run) => later(() => run(performance.now()), 16),
    requestIdleCallback: (run: Run) => later(run, 1, { didTimeout: false, timeRemaining: () => 10 }),
    clearTimeout: stopTimer,
    clearInterval: stopTimer,
    clearImmediate: stopTimer,
    cancelAnimationFrame: stopTimer,
    cancelIdleCallback: stopTimer,
    console: { log() {}, info() {}, debug() {}, warn: complain, error: complain },
    nativePerformanceNow: () => performance.now(),
    nativeFabricUIManager: screen.manager,
    nativeModuleProxy: new Proxy(
      {},
      { get: (_, name: string) => (name in shell ? moduleNamed(name) : null) },
    ),
    __turboModuleProxy: moduleNamed,
    // The operator's own game view is as optional as the rest of the shell.
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'RNWKGameView',
    expo: expoModules(() => {
      restarts += 1;
    }),
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$registerCallableModule: (name: string, make: () => Callable) => {
      callable[name] = make;
    },
    RN$handleException: (error: unknown) => {
      complain(error);
      return true;
    },
  });
  engine.global = engine;
  new Script(MISSING_BUILT_INS).runInContext(engine);
  watch(engine, screen);

  const scripts = join(folder, '_expo/static/js', platform);
  const file = join(scripts, readdirSync(scripts).find((name) => name.endsWith('.js')) as string);
  new Script(readFileSync(file, 'utf8'), { filename: file }).runInContext(engine);
  const open = (rootTag: number) =>
    engine.RN$AppRegistry.runApplication('main', { rootTag, initialProps: {}, fabric: true });
  // A module that failed has complained by now.
  if (!complaints.length) open(1);

  return {
    screen,
    complaints,
    /** The member goes to another app and comes back. */
    leaveAndReturn() {
      for (const state of ['background', 'active']) tell('appStateDidChange', { app_state: state });
    },
    /** Ends the app's window and opens another, as Android may do without ending the scripts. */
    reopen() {
      engine.RN$stopSurface(1);
      open(11);
    },
    /** How often the app has asked to be run from the beginning. */
    restarts: () => restarts,
    stop() {
      isOn = false;
      for (const timer of timers) clearTimeout(timer);
    },
  };
}
