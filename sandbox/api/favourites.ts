/*
 * Answers the calls about a member's marked games and recent games from two collections on the
 * member record: a set of favourite ids, and the opening times kept under each played game's id.
 * Both lists go through one lookup that turns ids into catalogue entries in the caller's language.
 * An id that the catalogue lacks drops out of the answer but stays on the member.
 */
import type { CollectedGame } from '../../src/api/gameTypes.ts';
import { picture } from '../content/files.ts';
import { gamesOf, providers } from '../content/games/catalogue.ts';
import { lobby } from '../content/games/lobby.ts';
import { say } from '../content/say.ts';
import { type ApiTable, forMembers, ok, refused, tell } from './types.ts';

const WEEK = 7 * 86_400_000;
/** So many games are remembered as played last. */
const LONGEST = 30;

/** The games with these ids, in their order, as a member's own lists show them. */
function collected(ids: number[], locale?: string): CollectedGame[] {
  const kinds = new Map(lobby(locale).map(({ apiType, apiTypeName }) => [apiType, apiTypeName]));
  const known = new Map(
    providers.flatMap((provider) =>
      gamesOf(provider, locale).map((game): [number, CollectedGame] => [
        game.gameId ?? 0,
        {
          ...game,
          id: game.gameId ?? 0,
          apiName: say(locale, provider.name, provider.english),
          apiTypeName: kinds.get(provider.apiTypeId),
          apiCover: picture(`provider/${provider.id}`),
          apiIcon: picture(`provider/${provider.id}`),
        },
      ]),
    ),
  );
  // An unknown id becomes an empty array and vanishes, so the result can be shorter than the ids
  // but keeps their order.
  return ids.flatMap((id) => known.get(id) ?? []);
}

/** Games that a member has marked, and those played last. */
export const favourites: ApiTable = {
  '/game-api/v5/myCollect/hasCollect.html': forMembers(({ member, fields }) =>
    ok(member.favourites.has(Number(fields['search.gameId']))),
  ),
  '/game-api/v5/myCollect/updateGameCollect.html': forMembers((call) => {
    const { member, fields } = call;
    // A missing id becomes NaN, which no game has: removing it changes nothing and marking it is
    // refused.
    const id = Number(fields['search.gameId']);
    // The list of favourites only removes, and doesn't say so.
    if (fields.inGameCollect !== '1') member.favourites.delete(id);
    else if (collected([id]).length) member.favourites.add(id);
    else return refused('1', tell(call, '该游戏无法收藏', 'This game cannot be marked'));
    return ok({});
  }),
  '/game-api/v5/myCollect/myCollectList.html': forMembers(({ member, fields }) =>
    ok(collected([...member.favourites].reverse(), fields.locale)),
  ),
  '/game-api/v5/myCollect/myRecentlyList.html': forMembers(({ member, fields }) => {
    // The week only narrows the play count. A game last opened earlier is still listed, with a
    // count of 0.
    const since = Date.now() - WEEK;
    const games = collected([...member.played.keys()], fields.locale).map((game) => {
      const times = member.played.get(game.id) ?? [];
      return {
        ...game,
        loginTime: times.at(-1) ?? 0,
        playCount: times.filter((time) => time > since).length,
      };
    });
    const order = fields.sort === 'playCount' ? 'playCount' : 'loginTime';
    // The first sort decides which 30 games stay, the second how they are shown. A game opened
    // often but not among the 30 latest is therefore missing even when sorting by count. The sort
    // is stable, so equal counts stay latest first.
    const latest = games.sort((one, other) => other.loginTime - one.loginTime).slice(0, LONGEST);
    return ok(latest.sort((one, other) => other[order] - one[order]));
  }),
};
