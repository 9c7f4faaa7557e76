import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

export const mineFavorites = {
  temporarilyData: 'No hay datos',
  myCollection: 'Mis favoritos',
  recentlyPlayed: 'Jugados hace poco',
  playedGamesRecently: 'No ha jugado recientemente',
  collectYourFavoriteGames: 'Aún no tiene juegos favoritos',
  startGame: 'Jugar',
  cancelCollection: 'Quitar de favoritos',
  loginTime: builder`Inicio de sesión reciente ${0}`,
  playedType: playedOrder('por tiempo', 'por vez'),
  playCount: builder`en la última semana ${0} veces`,
  aiGameToast: 'El juego deportivo propio está disponible en la App de deportes',
};
