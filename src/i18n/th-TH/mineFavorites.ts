/*
 * Supplies the Thai texts for favourite and recently played games.
 */
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

/**
 * `playedOrder` depends on position: by time first, by number of plays second. The unit follows
 * the slot in `playCount`, so it takes a bare number.
 */
export const mineFavorites = {
  temporarilyData: 'ไม่มีข้อมูล',
  myCollection: 'เกมโปรดของฉัน',
  recentlyPlayed: 'เล่นล่าสุด',
  playedGamesRecently: 'ไม่มีเกมที่เล่นล่าสุด',
  collectYourFavoriteGames: 'ยังไม่มีเกมโปรด',
  startGame: 'เริ่มเกม',
  cancelCollection: 'นำออก',
  loginTime: builder`เข้าระบบล่าสุด${0}`,
  playedType: playedOrder('ตามเวลา', 'ตามจำนวนครั้ง'),
  playCount: builder`อาทิตย์ที่แล้ว ${0}ครั้ง`,
  aiGameToast: '「เกมกีฬาของเว็บ」ต้องเล่นในAPPกีฬา',
};
