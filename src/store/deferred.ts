import type { AppDispatch, Deferred, RootState } from './createReduxStore';

/**
 * A creator whose steps read what the server sent. An answer of a shape that they can't read ends them with
 * `otherwise`; it must not take a screen down.
 */
export function deferred<Result, Other>(
  steps: (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>,
  otherwise: (fault: unknown, dispatch: AppDispatch) => Other,
): Deferred<Promise<Result | Other>> {
  return async (dispatch, getState) => {
    try {
      return await steps(dispatch, getState);
    } catch (fault) {
      if (__DEV__) console.warn(fault);
      return otherwise(fault, dispatch);
    }
  };
}

/** For a part of an answer without which nothing can follow. */
export function needed<Value>(value: Value | null | undefined): Value {
  if (value === undefined || value === null) throw new Error('the answer lacks a part');
  return value;
}

/** Only the fields that have come: merged into a slice, a missing one would wipe what is known. */
export function present<Fields extends object>(fields: Fields): Partial<Fields> {
  return Object.fromEntries(
    Object.entries(fields).filter(([, value]) => value !== undefined && value !== null),
  ) as Partial<Fields>;
}
