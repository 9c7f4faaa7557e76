/*
 * Holds the Korean wording for favorite and recently played games.
 */
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

/**
 * playedOrder takes the label for sorting by time first, then the one for sorting by count.
 */
export const mineFavorites = {
  temporarilyData: '데이터 없음',
  myCollection: '내 모음',
  recentlyPlayed: '최근 플레이',
  playedGamesRecently: '최근 플레이한 게임이 없습니다',
  collectYourFavoriteGames: '아직 저장한 게임이 없습니다',
  startGame: '게임 시작',
  cancelCollection: '저장 취소',
  loginTime: builder`최근 로그인 ${0}`,
  playedType: playedOrder('시간순', '횟수순'),
  playCount: builder`지난주 ${0}회`,
  aiGameToast: '「자체 스포츠 게임」은 스포츠 APP에서 즐기세요',
};
