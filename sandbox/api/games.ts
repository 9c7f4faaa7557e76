/*
 * Answers the lobby's calls with lists, searches, tabs and picks from the catalogue, named in the
 * caller's language. Two things depend on people instead: the latest bets are gathered from all
 * members, and the favourites tab belongs to whoever is signed in. None of the handlers changes
 * the state they read.
 */
import type { GameEntry } from '../../src/api/gameTypes.ts';
import { picture } from '../content/files.ts';
import { casino, gamesOf, providers, providerWith } from '../content/games/catalogue.ts';
import { hotGames, lobby, pick } from '../content/games/lobby.ts';
import { lottery } from '../content/games/lottery.ts';
import { recommendedMatches } from '../content/matches.ts';
import { say } from '../content/say.ts';
import { asAmount } from '../state/money.ts';
import { masked } from './memberRecord.ts';
import { type ApiTable, type Call, ok } from './types.ts';

/** Tabs of a provider's lobby, and which of its games are in each. */
const TAGS: { key: string; chinese: string; english: string; has: (index: number) => boolean }[] = [
  { key: '1', chinese: '热门', english: 'Hot', has: (index) => index % 3 === 0 },
  { key: '2', chinese: '新游', english: 'New', has: (index) => index < 6 },
  { key: '3', chinese: '大奖池', english: 'Jackpots', has: (index) => index % 4 === 1 },
  { key: 'ActivityGame', chinese: '活动', english: 'Promotions', has: (index) => index < 10 },
];

/**
 * An unknown provider still gives a group, with an empty name and type 2, so callers needn't
 * check.
 */
const groupOf = (providerId: number, games: GameEntry[], locale?: string) => {
  const provider = providerWith(providerId);
  return {
    apiId: providerId,
    apiTypeId: provider?.apiTypeId ?? 2,
    name: provider ? say(locale, provider.name, provider.english) : '',
    cover: picture(`provider/${providerId}`),
    gameList: games,
  };
};

const LATEST = 20;

/** What members have just won and lost, without saying who they are. */
function latestBets({ state, fields }: Call) {
  // Taking 20 from each member is enough, because no member can fill more than 20 places. This
  // relies on each member's bets standing newest first.
  const bets = state.members
    .all()
    .flatMap(({ username, bets }) => bets.slice(0, LATEST).map((bet) => ({ username, bet })))
    .sort((one, other) => other.bet.at - one.bet.at)
    .slice(0, LATEST);
  // The game's fields go first so that those of the bet win. If the game isn't found, spreading
  // undefined adds nothing and the bet is still listed.
  return ok(
    bets.map(({ username, bet }) => ({
      ...pick([bet.gameId], fields.locale)[0],
      username: masked(username, 2, 1),
      betAmount: asAmount(bet.stake),
      winAmount: asAmount(bet.won),
      betTime: bet.at,
    })),
  );
}

export const games: ApiTable = {
  '/game-api/v5/origin/getLatestBets.html': latestBets,
  '/game-api/v5/origin/getLatestBetsV2.html': latestBets,
  '/game-api/v5/origin/gameListByName.html': ({ fields }) => {
    // The second name counts only when the first field is absent, not when it is empty. An empty
    // search finds nothing here, whereas in a provider's lobby it leaves the list whole.
    const wanted = (fields['search.name'] ?? fields.name ?? '').trim().toLowerCase();
    const games = providers.flatMap((provider) => gamesOf(provider, fields.locale));
    return ok(wanted ? games.filter(({ name }) => name.toLowerCase().includes(wanted)) : []);
  },
  '/game-api/v5/navigation/gameList.html': ({ fields }) => ok(lobby(fields.locale)),
  '/game-api/v5/content/sportRecommended.html': ({ fields }) =>
    ok(recommendedMatches('sports', fields.locale)),
  '/game-api/v5/content/esportRecommended.html': ({ fields }) =>
    ok(recommendedMatches('esports', fields.locale)),
  '/game-api/v5/origin/getGameTag.html': ({ fields }) =>
    ok(TAGS.map(({ key, chinese, english }) => ({ key, value: say(fields.locale, chinese, english) }))),
  '/game-api/v5/origin/getCasinoGame.html': ({ fields }) => {
    const provider = providerWith(fields['search.apiId']);
    const tag = TAGS.find(({ key }) => key === fields.tagId);
    const wanted = (fields['search.name'] ?? '').trim().toLowerCase();
    // The tab goes by a game's place in the provider's list before the name filter, so searching
    // doesn't move games between tabs: tab 3 holds places 1, 5, 9 and so on. An unknown tab
    // doesn't filter, and an unknown provider gives an empty list.
    const found = (provider ? gamesOf(provider, fields.locale, fields.isTrial === 'true') : []).filter(
      (game, index) => (!tag || tag.has(index)) && game.name.toLowerCase().includes(wanted),
    );
    // A size that is missing, 0 or not a number becomes 20, and one below 0 becomes 1.
    const size = Math.max(1, Number(fields['paging.pageSize']) || 20);
    // Pages count from 1: page 3 with 20 games each starts at 40. A page past the end is empty,
    // while the total still counts all that was found.
    const start = (Math.max(1, Number(fields['paging.pageNumber']) || 1) - 1) * size;
    return ok({ casinoGames: found.slice(start, start + size), page: { totalCount: found.length } });
  },
  '/game-api/v5/origin/getLotteryTagsGame.html': ({ fields: { locale } }) =>
    ok(
      lottery.map((provider) => ({
        apiId: provider.id,
        tagList: [
          { tagName: say(locale, provider.name, provider.english), tagGame: gamesOf(provider, locale) },
        ],
      })),
    ),
  '/game-api/v5/myCollect/getTagCategoryGames.html': ({ session, fields: { locale } }) =>
    ok([
      {
        tagName: say(locale, '我的收藏', 'Favourites'),
        tagData: pick([...(session.member?.favourites ?? [])], locale),
      },
      { tagName: say(locale, '热门', 'Hot'), tagData: hotGames(locale) },
      {
        tagName: say(locale, '小编精选', 'Picks'),
        tagData: pick([2204, 2309, 2407, 2503, 2611, 2715], locale),
      },
    ]),
  '/game-api/v5/origin/getTagGameGroupByApi.html': ({ fields: { tagId, locale }, siteUrl }) => {
    const isActivity = tagId === 'ActivityGame';
    // The providers are split at the fourth, so the promotions tab and the other tabs never show
    // the same one.
    const chosen = isActivity ? casino.slice(4) : casino.slice(0, 4);
    // The banner goes along whatever the tab. Its key is the id of the fifth provider, the first
    // of the promotions group.
    return ok({
      games: chosen.map((provider) => groupOf(provider.id, gamesOf(provider, locale).slice(0, 10), locale)),
      gameActivity: {
        [casino[4]?.id ?? 0]: {
          cover: picture(say(locale, 'banner/welcome', 'banner/welcome.en')),
          url: siteUrl,
        },
      },
    });
  },
};
