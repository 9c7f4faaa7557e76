/** The app-wide events and what each carries. An event that only one screen knows stays in that screen. */
export interface AppEvents {
  /** The session has ended, whoever ended it. */
  rn_login_out: undefined;
  /** A member has signed in; sent by the sports-information package when it learns of it. */
  login_succ: undefined;
  tabBarClick: { routeName: string };
  /** The member picked the first day of a record search. */
  startTime: Date;
  /** And the day after its last one. */
  endTime: Date;
}

type Listener<Payload> = (payload: Payload) => void;

const listeners = new Map<keyof AppEvents, Set<Listener<never>>>();

export const appEvents = {
  /** Gives the function that stops listening. */
  on<Name extends keyof AppEvents>(name: Name, listener: Listener<AppEvents[Name]>): () => void {
    const own = listeners.get(name) ?? new Set();
    listeners.set(name, own);
    own.add(listener);
    return () => {
      own.delete(listener);
    };
  },
  emit<Name extends keyof AppEvents>(
    name: Name,
    ...[payload]: AppEvents[Name] extends undefined ? [] : [AppEvents[Name]]
  ): void {
    for (const listener of [...(listeners.get(name) ?? [])]) listener(payload as never);
  },
};
