/*
 * Holds the Simplified Chinese texts for opening red packets and for the result of a draw.
 */
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

/**
 * drawResult gets its own literals of verySorry, closeToWinning, congratulations and
 * congratulationsObtain, so a rewording has to be made twice.
 */
export const redPacket = {
  theRedPackHasGone: '本次红包已抢光',
  theNextTimeOpenRedPackTime: '下次开红包的时间为',
  doYouHave: '你还有',
  number: '次',
  chanceForPrizeDrawing: '抽奖机会',
  congratulationsObtain: '恭喜您获得',
  money: '元',
  verySorry: '很遗憾',
  closeToWinning: '差一点就中奖了哟!',
  congratulations: '恭喜您',
  toObtain: drawResult({
    lost: ['很遗憾', '差一点就中奖了哟!'],
    won: ['恭喜您', builder`获得了${0}元红包！`],
    wonAbove: '恭喜您获得',
  }),
  tryAgainLater: '手速过快，请稍等再试',
  none: '暂无',
};
