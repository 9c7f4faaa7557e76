/*
 * Supplies the Brazilian Portuguese texts for favourite and recently played games.
 */
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

/**
 * `playedOrder` gets the label for sorting by time first and by count second; swapping them would
 * mislabel both orders. 12 in `playCount` reads "Na última semana, 12 vezes".
 */
export const mineFavorites = {
  temporarilyData: 'Nenhum dado',
  myCollection: 'Meus favoritos',
  recentlyPlayed: 'Jogados há pouco',
  playedGamesRecently: 'Você não jogou nenhum jogo recentemente',
  collectYourFavoriteGames: 'Você ainda não tem jogos favoritos',
  startGame: 'Iniciar jogo',
  cancelCollection: 'Remover dos favoritos',
  loginTime: builder`Último login ${0}`,
  playedType: playedOrder('Por tempo', 'Por quantidade'),
  playCount: builder`Na última semana, ${0} vezes`,
  aiGameToast: 'O jogo esportivo próprio está disponível no APP Sport Package',
};
