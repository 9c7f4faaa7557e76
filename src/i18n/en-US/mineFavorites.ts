import type { Area } from '../Area';
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

export const mineFavorites: Area<'mineFavorites'> = {
  temporarilyData: 'No data',
  myCollection: 'My favorites',
  recentlyPlayed: 'Last Played',
  playedGamesRecently: 'No games played recently.',
  collectYourFavoriteGames: 'No favorite games',
  startGame: 'Start game',
  cancelCollection: 'Remove favorite',
  loginTime: builder`Last logged in ${0}`,
  playedType: playedOrder('By time', 'By times'),
  playCount: builder`number => ${0} times in the last week`,
  aiGameToast: 'Please go to the sports APP to play "Self-operated Sports"',
};
