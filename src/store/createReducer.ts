import type { Reducer, UnknownAction } from 'redux';

/** Computes a slice's next state from an action; most take `payload`, a few `data` or `obj`. */
type Handler<State> = (state: State, action: never) => State;

/** Lays the payload's fields over the slice; fields that it lacks stay. */
export const merge = <State extends object>(
  state: State,
  { payload }: { payload: Partial<State> },
): State => ({
  ...state,
  ...payload,
});

/**
 * A slice as a table from action type to what the action does. A field's name instead of a handler means
 * that the payload replaces that field.
 */
export function createReducer<State extends object>(
  initial: State,
  table: Record<string, Handler<NoInfer<State>> | (keyof NoInfer<State> & string)>,
): Reducer<State> {
  return (state = initial, action: UnknownAction) => {
    const rule = Object.hasOwn(table, action.type) ? table[action.type] : undefined;
    if (rule === undefined) return state;
    if (typeof rule === 'string') return { ...state, [rule]: action.payload };
    return (rule as Handler<State>)(state, action as never);
  };
}
