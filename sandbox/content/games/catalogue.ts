/*
 * Joins the providers of the separate lists into one and turns a provider's rows into the entries
 * that the app shows. A game's id, cover and link come from the provider's id and the row's place,
 * so moving a row changes all three.
 */
import type { GameEntry } from '../../../src/api/gameTypes.ts';
import { picture } from '../files.ts';
import { say } from '../say.ts';
import { cards } from './cards.ts';
import { casinoEast } from './casinoEast.ts';
import { casinoWest } from './casinoWest.ts';
import { fishing } from './fishing.ts';
import { live } from './live.ts';
import { lottery } from './lottery.ts';
import { esports, sports } from './sports.ts';
import type { Provider } from './types.ts';

export const casino: Provider[] = [...casinoEast, ...casinoWest];

export const providers: Provider[] = [
  ...live,
  ...casino,
  ...sports,
  ...lottery,
  ...cards,
  ...fishing,
  ...esports,
];

/**
 * Compares the provider objects themselves: a copy of a fishing provider would get '2'.
 */
const LANDSCAPE = new Set([...live, ...fishing]);

/**
 * The first row of provider 71 is 7101. A 101st would be 7201 and clash with provider 72.
 */
export const gameIdOf = (provider: Provider, index: number): number => provider.id * 100 + index + 1;

/** A provider's games, as the lobby lists them. */
export function gamesOf(provider: Provider, locale?: string, isTrial = false): GameEntry[] {
  const { id: apiId, apiTypeId } = provider;
  return provider.games.map(([name, english], index) => {
    const gameId = gameIdOf(provider, index);
    return {
      apiId,
      apiTypeId,
      gameId,
      name: say(locale, name, english),
      cover: picture(`game/${gameId}`),
      gameLink: `/game-api/v5/game/getGameUrl.html?apiId=${apiId}&gameId=${gameId}${isTrial ? '&isTrial=true' : ''}`,
      mobileAdaptation: LANDSCAPE.has(provider) ? '1' : '2',
      activityCover: [],
      ratio: false,
    };
  });
}

/**
 * Takes ids as text too; what isn't a number becomes NaN and finds nothing.
 */
export const providerWith = (id: unknown): Provider | undefined =>
  providers.find((provider) => provider.id === Number(id));
