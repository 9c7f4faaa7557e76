/*
 * Holds the Traditional Chinese texts for opening red packets and for the result of a draw.
 */
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

/**
 * In drawResult, lost and won are pairs of a heading and a line below it, and only the line of won
 * has a slot, for the amount.
 */
export const redPacket = {
  theRedPackHasGone: '本次紅包已搶光',
  theNextTimeOpenRedPackTime: '下次開紅包的時間為',
  doYouHave: '你還有',
  number: '次',
  chanceForPrizeDrawing: '抽獎機會',
  congratulationsObtain: '恭喜您獲得',
  money: '元',
  verySorry: '很遺憾',
  closeToWinning: '差一點就中獎了喲!',
  congratulations: '恭喜您',
  toObtain: drawResult({
    lost: ['很遺憾', '差一點就中獎了喲!'],
    won: ['恭喜您', builder`獲得了${0}紅包！`],
    wonAbove: '恭喜您獲得',
  }),
  tryAgainLater: '手速過快，請稍等再試',
  none: '暫無',
};
