/*
 * Holds the Traditional Chinese texts for favourite and recently played games.
 */
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

/**
 * playedOrder gets the label for time first, then the one for number of times.
 */
export const mineFavorites = {
  temporarilyData: '暫無資料',
  myCollection: '我的收藏',
  recentlyPlayed: '最近玩過',
  playedGamesRecently: '最近沒有玩過任何遊戲',
  collectYourFavoriteGames: '尚未收藏遊戲',
  startGame: '開始遊戲',
  cancelCollection: '取消收藏',
  loginTime: builder`最近登錄 ${0}`,
  playedType: playedOrder('按時間', '按次數'),
  playCount: builder`最近一周 ${0}次`,
  aiGameToast: '「自主體育遊戲」需前往體育包網APP遊玩',
};
