/*
 * Checks how leagues are grouped by letter and how a choice is read, changed and turned into a
 * request.
 */
import { askedFor, inverted, sectionsOf, tickedIn, toggled } from './leagueChoice';

/**
 * The position serves as the id. Only a capital at the start counts, so "Pa" goes under P, while
 * "a" and "1" go under "#".
 */
const leagues = ['Pa', 'a', '1', 'B', 'A', 'P'].map((indexCode, leagueId) => ({ leagueId, indexCode }));
const all = [0, 1, 2, 3, 4, 5];

test('leagues stand under their letters in the order in which they came', () => {
  const letters = sectionsOf(leagues).map(({ letter, leagues: group }) => [
    letter,
    group.map(({ leagueId }) => leagueId),
  ]);
  expect(letters).toEqual([
    ['P', [0, 5]],
    ['B', [3]],
    ['A', [4]],
    ['#', [1, 2]],
  ]);
});

test('a choice outlives the list that it was made from, but counts only what is there', () => {
  expect([...tickedIn(leagues, undefined)]).toEqual(all);
  // No league has the id 99, so it drops out.
  expect([...tickedIn(leagues, [3, 99])]).toEqual([3]);
  expect([...toggled(tickedIn(leagues, [3, 4]), 4)]).toEqual([3]);
  expect([...inverted(leagues, new Set([0, 1]))]).toEqual([2, 3, 4, 5]);
  expect(askedFor(leagues, all)).toEqual([]);
  expect(askedFor(leagues, [3, 4])).toEqual([3, 4]);
});
