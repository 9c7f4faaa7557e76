/*
 * Checks deepCompare on nested records, on near misses that differ in a key or a type, and on
 * records that hold themselves.
 */
import { deepCompare } from './deepCompare';

it('compares in depth, with any number of values', () => {
  const record = () => ({ list: [1, { day: new Date(0) }], none: Number.NaN });
  expect(deepCompare(record(), record(), record())).toBe(true);
  expect(deepCompare(record(), { ...record(), more: undefined })).toBe(false);
  // Both have one key and read as undefined, so the key itself must be looked for.
  expect(deepCompare({ a: undefined }, { b: undefined })).toBe(false);
  expect(deepCompare([1, 2], [1, 3])).toBe(false);
  expect(deepCompare([], {})).toBe(false);
  expect(deepCompare(1, '1')).toBe(false);
});

it('ends on a record that holds itself', () => {
  const ring = () => {
    const record: { self?: unknown } = {};
    record.self = record;
    return record;
  };
  expect(deepCompare(ring(), ring())).toBe(false);
});
