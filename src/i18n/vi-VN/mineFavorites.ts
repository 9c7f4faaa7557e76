/*
 * Holds the Vietnamese texts for favourite and recently played games.
 */
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

/**
 * playedOrder gets the label for time first and the one for number of times second; swapped, each
 * label would stand in the other's place.
 */
export const mineFavorites = {
  temporarilyData: 'Chưa có dữ liệu',
  myCollection: 'Đã chơi gần đây',
  recentlyPlayed: 'Gần đây',
  playedGamesRecently: 'Gần đây bạn chưa chơi trò chơi nào',
  collectYourFavoriteGames: 'Chưa có trò chơi yêu thích',
  startGame: 'Bắt đầu trò chơi',
  cancelCollection: 'Bỏ yêu thích',
  loginTime: builder`Đăng nhập gần đây ${0}`,
  playedType: playedOrder('thời gian', 'số lần'),
  playCount: builder`Tuần trước  ${0} hạng hai`,
  aiGameToast: '"Trò chơi thể thao của trang web" cần phải truy cập mạng gói thể thao APP để chơi',
};
