import type { ComponentType } from 'react';
import type { History } from '@/core/navigation/convertHistory';
import { useHistory } from '@/core/navigation/useHistory';

type Call = (...values: never[]) => Promise<unknown>;

/** A call that never throws: one that can't be made brings no answer. */
export const tryApi = <Of extends Call>(call: Of): Of =>
  (async (...values: Parameters<Of>) => {
    try {
      return await call(...values);
    } catch (fault) {
      if (__DEV__) console.warn(fault);
      return undefined;
    }
  }) as Of;

/** The props of a screen in a container; `Own` is what its parent passes. */
export type InfoScreenProps<Of extends { store: object }, Own extends object = object> = Own &
  Of['store'] & { history: History };

/**
 * Binds screens of the package to the server calls that they may make:
 *
 *   export const Schedule = ScheduleContainer(ScheduleView);
 *
 * The same calls, for code that is no component, are in `ScheduleContainer.store`.
 */
export function generateContainer<Calls extends Record<string, Call>>(calls: Calls) {
  const store = Object.fromEntries(
    Object.entries(calls).map(([name, call]) => [name, tryApi(call)]),
  ) as Calls;

  const container = <Own extends object>(
    Screen: ComponentType<Own & typeof store & { history: History }>,
  ): ComponentType<Own> =>
    function Contained(props: Own) {
      const history = useHistory();
      return <Screen {...props} {...store} history={history} />;
    };
  return Object.assign(container, { store });
}
