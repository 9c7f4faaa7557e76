/*
 * Builds the home page's categories from the catalogue, in the language asked for. Fixed lists of
 * game ids choose the hot and the free games, and `pick` looks them up among the games of all
 * providers. The other categories turn whole providers into tabs or tiles through `asProvider`.
 */
import type { ApiTypeEntry, GameEntry, SiteApiEntry } from '../../../src/api/gameTypes.ts';
import { picture } from '../files.ts';
import { say } from '../say.ts';
import { cards } from './cards.ts';
import { casino, gamesOf, providers } from './catalogue.ts';
import { fishing } from './fishing.ts';
import { live } from './live.ts';
import { lottery } from './lottery.ts';
import { esports, sports } from './sports.ts';
import type { Provider } from './types.ts';

/**
 * The order here is the order on the page. Each id is the provider's id times 100 plus the row's
 * place from 1, so 2409 is the ninth game of provider 24.
 */
const HOT = [2101, 2409, 7101, 1101, 2202, 5101, 2701, 2302, 2504, 2601, 4103, 2103, 7202, 2801, 2404];
/**
 * Only `hotGames` reads this, so an id has to be in `HOT` as well to get its badge.
 */
const NEW = new Set([2409, 2504, 7202, 4103]);
const FREE = [2102, 2201, 2304, 2401, 2505, 2606, 2702, 2805, 7104, 7203];

const allGames = (locale?: string, isTrial?: boolean) =>
  providers.flatMap((provider) => gamesOf(provider, locale, isTrial));

/** The games with these ids, in their order. */
export function pick(ids: number[], locale?: string, isTrial?: boolean): GameEntry[] {
  // Made anew at each call, since names depend on the language and links on `isTrial`.
  const known = new Map(allGames(locale, isTrial).map((game) => [game.gameId, game]));
  // An id without a game is dropped and leaves no gap.
  return ids.flatMap((id) => known.get(id) ?? []);
}

/** What is played most, each with its provider's badge. */
export const hotGames = (locale?: string): GameEntry[] =>
  pick(HOT, locale).map((game) => ({
    ...game,
    apiIcon: picture(`provider/${game.apiId}`),
    activityCover: NEW.has(game.gameId ?? 0) ? [picture('badge/new')] : [],
  }));

/**
 * With a single game the tile links straight to it and `loadGame` is 0; with more there is no link
 * and `loadGame` is 1.
 */
function asProvider(provider: Provider, locale: string | undefined, withGames: boolean): SiteApiEntry {
  const [only] = gamesOf(provider, locale);
  return {
    apiId: provider.id,
    apiTypeId: provider.apiTypeId,
    name: say(locale, provider.name, provider.english),
    cover: picture(`provider/${provider.id}`),
    gameLink: provider.games.length === 1 ? only?.gameLink : undefined,
    gameList: withGames ? gamesOf(provider, locale) : [],
    loadGame: provider.games.length > 1 ? 1 : 0,
  };
}

/** The home page's categories. With `level` each provider has a tab with its games, else a tile. */
export function lobby(locale?: string): ApiTypeEntry[] {
  // `content` comes last, so it replaces the defaults for `level` and `siteApis`.
  const category = (
    apiType: number,
    chinese: string,
    english: string,
    content: Partial<ApiTypeEntry>,
  ): ApiTypeEntry => ({
    apiType,
    apiTypeName: say(locale, chinese, english),
    cover: picture(`category/${apiType}`),
    selectCover: picture(`category/${apiType}_active`),
    level: false,
    siteApis: [],
    ...content,
  });
  const tabs = (of: Provider[]) => ({
    level: true,
    siteApis: of.map((provider) => asProvider(provider, locale, true)),
  });
  const tiles = (of: Provider[]) => ({ siteApis: of.map((provider) => asProvider(provider, locale, false)) });
  // Belongs to no provider and has no game id or link.
  const recommended: GameEntry = {
    apiId: -1,
    apiTypeId: -2,
    name: say(locale, '精选推荐', 'Our picks'),
    cover: picture('category/picks'),
  };
  // Categories below zero match no provider's kind: fishing is -1 while its providers have 2. The
  // casino recommends those hot games whose provider is in `casino`, which leaves out 7101 and
  // 7202.
  return [
    category(-2, '热门', 'Hot', { gameList: [recommended, ...hotGames(locale)] }),
    category(1, '真人', 'Live', tabs(live)),
    category(2, '电子', 'Casino', {
      ...tiles(casino),
      siteGamesRecommend: hotGames(locale).filter(({ apiId }) => casino.some(({ id }) => id === apiId)),
    }),
    category(-1, '捕鱼', 'Fishing', tabs(fishing)),
    category(5, '棋牌', 'Cards', tabs(cards)),
    category(4, '彩票', 'Lottery', tabs(lottery)),
    category(3, '体育', 'Sports', tiles(sports)),
    category(6, '电竞', 'E-sports', tiles(esports)),
    category(-3, '试玩', 'Free play', {
      gameList: pick(FREE, locale, true),
      siteApis: tiles(casino).siteApis,
    }),
  ];
}
