/** What the phones' script engine has beyond the edition that `tsconfig.json` names. */
interface Array<T> {
  findLast<S extends T>(matches: (value: T, index: number, array: T[]) => value is S): S | undefined;
  findLast(matches: (value: T, index: number, array: T[]) => unknown): T | undefined;
}
