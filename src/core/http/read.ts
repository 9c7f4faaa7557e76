/*
 * What a server sends where a list or a text is wanted. Pages read records by fields that they know, so one `null` among
 * them, or a record in place of the list, would take the whole page down.
 */

/** The records of a list; whatever else stands there is left out. */
export const recordsIn = <Row>(list: readonly (Row | null | undefined)[] | null | undefined): Row[] =>
  Array.isArray(list) ? list.filter((row) => typeof row === 'object' && row !== null) : [];

/** A text, also where the server writes a number; empty for anything else. */
export const textIn = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
