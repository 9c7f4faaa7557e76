/*
 * Holds the Korean wording for opening a red packet; drawResult receives the lost and won texts as
 * one group.
 */
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

/**
 * The pairs in toObtain copy verySorry, closeToWinning and congratulations, so a new wording has
 * to be entered twice.
 */
export const redPacket = {
  theRedPackHasGone: '이번 홍바오는 모두 소진되었습니다',
  theNextTimeOpenRedPackTime: '다음 홍바오 오픈 시간',
  doYouHave: '고객님은 아직 있습니다',
  number: '회',
  chanceForPrizeDrawing: '경품 추첨 기회',
  congratulationsObtain: '축하합니다. 획득하셨습니다',
  money: '위안',
  verySorry: '정말 아깝습니다',
  closeToWinning: '아깝게 당첨을 놓치셨습니다!',
  congratulations: '축하합니다',
  toObtain: drawResult({
    lost: ['정말 아깝습니다', '아깝게 당첨을 놓치셨습니다!'],
    won: ['축하합니다', builder`${0}의 레드포켓을 획득하셨습니다！`],
    wonAbove: '축하합니다. 당신이 획득하셨습니다',
  }),
  tryAgainLater: '너무 빠릅니다. 잠시 후 다시 시도해주세요',
  none: '없음',
};
