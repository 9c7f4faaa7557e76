import type { Middleware } from 'redux';

type Tree = Record<string, object>;

/** The fields that an action changed. Flags show their value, all else its name alone: it may be a secret. */
export function changesBetween(before: Tree, after: Tree): string[] {
  return Object.entries(after).flatMap(([slice, fields]) => {
    const old: Record<string, unknown> = { ...before[slice] };
    return Object.entries(fields)
      .filter(([name, value]) => value !== old[name])
      .map(([name, value]) => `${slice}.${name}${typeof value === 'boolean' ? ` = ${value}` : ''}`);
  });
}

/** Tells a developer what each action did. */
export const stateLogger: Middleware = (store) => (next) => (action) => {
  const before: Tree = store.getState();
  const result = next(action);
  const changes = changesBetween(before, store.getState());
  console.debug((action as { type?: string }).type, changes.length ? changes : 'no change');
  return result;
};
