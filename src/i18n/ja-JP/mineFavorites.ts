/*
 * Holds the Japanese wording for favorite and recently played games.
 */
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

/**
 * The order of playedOrder's arguments matters: latest bet first, then number of bets.
 */
export const mineFavorites = {
  temporarilyData: 'データがありません',
  myCollection: 'お気に入り',
  recentlyPlayed: '最近プレイ',
  playedGamesRecently: '最近プレイしたゲームはありません',
  collectYourFavoriteGames: 'お気に入りのゲームはまだありません',
  startGame: 'ゲーム開始',
  cancelCollection: 'お気に入り解除',
  loginTime: builder`最近のログイン ${0}`,
  playedType: playedOrder('直近でのベット', 'ベット回数順'),
  playCount: builder`先週の ${0}回`,
  aiGameToast: '「自社スポーツゲーム」はスポーツアプリでお楽しみください',
};
