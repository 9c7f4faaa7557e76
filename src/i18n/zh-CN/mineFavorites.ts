/*
 * Holds the Simplified Chinese texts for favourite and recently played games.
 */
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

/**
 * playedOrder gets the label for time first, then the one for number of times.
 */
export const mineFavorites = {
  temporarilyData: '暂无数据',
  myCollection: '我的收藏',
  recentlyPlayed: '最近玩过',
  playedGamesRecently: '最近没有玩过任何游戏',
  collectYourFavoriteGames: '尚未收藏游戏',
  startGame: '开始游戏',
  cancelCollection: '取消收藏',
  loginTime: builder`最近登录 ${0}`,
  playedType: playedOrder('按时间', '按次数'),
  playCount: builder`最近一周 ${0}次`,
  aiGameToast: '「自主体育游戏」需前往体育包网APP游玩',
};
