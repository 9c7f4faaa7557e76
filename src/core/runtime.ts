import type { Service } from './line/Service';

/** As much of the store as code below the store layer may touch. */
interface AnyStore {
  // biome-ignore lint/suspicious/noExplicitAny: actions of every kind, functions included, go through here
  dispatch(action: any): any;
  getState(): unknown;
}

interface Runtime {
  /** The live store; a restart after a crash replaces it. Nothing before the root component has mounted. */
  CurrentStore: AnyStore | undefined;
  /** The probe client, made once by the app factory. */
  CurrentService: Service | undefined;
}

const initial: Runtime = {
  CurrentStore: undefined,
  CurrentService: undefined,
};

/** What lives for the whole run. Read it at each use, never keep a copy: a restart puts new things here. */
export const runtime: Runtime = { ...initial };

export function resetRuntime(): void {
  Object.assign(runtime, initial);
}
