/*
 * Pins down which categories are offered, how providers with a list of games are marked, and which
 * tiles a category shows. Small builders make the entries, so each case names only the fields it
 * is about.
 */
import type { ApiTypeEntry } from '@/api/gameTypes';
import { categoriesFor, categoriesOfMainIndex } from '@/features/games/prepareCategories';
import { type GameGroup, tilesOf } from './tilesOf';

const provider = (name: string, more = {}) => ({ apiId: 1, apiTypeId: 2, name, ...more });
/**
 * `more` is spread last and so replaces the defaults, even the list of providers.
 */
const category = (apiType: number, more: Partial<ApiTypeEntry> = {}): ApiTypeEntry => ({
  apiType,
  apiTypeName: '',
  siteApis: [provider('A')],
  ...more,
});
const codes = (list: ApiTypeEntry[]) => list.map(({ apiType }) => apiType);

it('offers free play to visitors alone, and not without providers', () => {
  // The free play category is -3. It stays for a visitor, goes for a member, and goes for a
  // visitor too once its providers are empty.
  const list = [category(1), category(-3)];
  expect(codes(categoriesFor(false, list))).toEqual([1, -3]);
  expect(codes(categoriesFor(true, list))).toEqual([1]);
  expect(codes(categoriesFor(false, [category(-3, { siteApis: [] })]))).toEqual([]);
});

it('marks the providers that have a list of games, where the site does not say so itself', () => {
  const mixed = [provider('A', { apiTypeId: 1 }), provider('B', { apiTypeId: 5 })];
  const list = [
    category(1),
    category(2, { level: true }),
    category(4, { level: true }),
    category(-2, { siteApis: mixed }),
  ];
  // Flattens each category into one row: its own `level` first, then `loadGame` of each provider.
  const marks = categoriesOfMainIndex(list).map(({ level, siteApis = [] }) => [
    level,
    ...siteApis.map(({ loadGame }) => loadGame),
  ]);
  // In the mixed category each provider is judged by its own type: 1 gives false, 5 gives true.
  expect(marks).toEqual([
    [undefined, undefined],
    [false, true],
    [true, true],
    [undefined, false, true],
  ]);
});

const games = [provider('game')];
const two = [provider('A', { gameList: games }), provider('B', { gameList: games })];
// The rows follow the order of precedence: own games, then several providers, then the games of a
// single one, and that provider itself where it has none.
it.each<[string, GameGroup, unknown[]]>([
  ['its own games', { gameList: games, siteApis: two }, games],
  ['its providers', { siteApis: two }, two],
  ['the games of its only provider', { siteApis: two.slice(1) }, games],
  ['its only provider, which has no games', { siteApis: [provider('A')] }, [provider('A')]],
  ['nothing', {}, []],
])('a category shows %s', (_what, group, tiles) => {
  expect(tilesOf(group)).toEqual(tiles);
});
