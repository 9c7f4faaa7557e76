/*
 * What a server sends where a list or a text is wanted. Pages read records by fields that they know, so one `null` among
 * them, or a record in place of the list, would take the whole page down.
 */

const isEmpty = (value: unknown) => value === null || value === undefined;

/** The rows of a list without those that are missing; none where the server sent something else. */
export const recordsIn = <Row>(list: readonly (Row | null | undefined)[] | null | undefined): Row[] =>
  Array.isArray(list) ? list.filter((row) => !isEmpty(row)) : [];

/** The record, with a list in each of the named fields that the site has sent, whatever stood there. */
export function withLists<Row extends object>(record: Row, ...names: (keyof Row)[]): Row {
  const read = { ...record };
  for (const name of names) {
    if (record[name] !== undefined) read[name] = recordsIn(record[name] as unknown[]) as Row[typeof name];
  }
  return read;
}

/** A text, also where the server writes a number; empty for anything else. */
export const textIn = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/**
 * Takes `null` out of all lists of records in an answer. In lists of plain values it stays: amounts belong to their
 * places in a sentence, and none may move up.
 */
export function dropEmptyRows(answer: unknown): void {
  if (typeof answer !== 'object' || answer === null) return;
  if (Array.isArray(answer) && answer.includes(null) && answer.every((row) => typeof row === 'object')) {
    const records = recordsIn(answer);
    records.forEach((record, place) => {
      answer[place] = record;
    });
    answer.length = records.length;
  }
  for (const part of Object.values(answer)) dropEmptyRows(part);
}
