/*
 * Checks which points a finger's way adds to a pattern.
 */
import { drawOn, type Place, placeOf } from './pattern';

/**
 * Each point has 100 of room and a reach of 34: [100, 100] is about 71 from the nearest middles.
 */
const SIDE = 300;
const at = (point: string) => placeOf(point, SIDE);

it.each<[string, string, Place, Place, string]>([
  ['takes in the point under the finger', '', at('5'), at('5'), '5'],
  ['misses none that a quick finger passed', '1', at('1'), at('3'), '123'],
  ['nor on a diagonal', '1', at('1'), at('9'), '159'],
  ['takes each point once', '123', at('3'), at('1'), '123'],
  ['passes between points without taking them', '1', at('1'), [100, 100], '1'],
])('%s', (_, pattern, from, to, drawn) => expect(drawOn(pattern, from, to, SIDE)).toBe(drawn));
