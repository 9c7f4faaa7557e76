/*
 * Holds the Vietnamese texts for opening red packets, from the wait for the next round to the
 * result.
 */
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

/**
 * The texts given to drawResult repeat verySorry, closeToWinning, congratulations and
 * congratulationsObtain as separate literals, so a rewording has to be made in both places.
 */
export const redPacket = {
  theRedPackHasGone: 'Lì xì lần này đã hết',
  theNextTimeOpenRedPackTime: 'Lần mở lì xì tiếp theo',
  doYouHave: 'Bạn còn',
  number: 'lượt',
  chanceForPrizeDrawing: 'rút thưởng',
  congratulationsObtain: 'Chúc mừng bạn nhận được',
  money: 'Tệ',
  verySorry: 'Rất tiếc',
  closeToWinning: 'xém chút nữa là trúng thưởng rồi!',
  congratulations: 'Chúc mừng bạn',
  toObtain: drawResult({
    lost: ['Rất tiếc', 'xém chút nữa là trúng thưởng rồi!'],
    won: ['Chúc mừng bạn', builder`đã nhận được lì xì ${0}！`],
    wonAbove: 'Chúc mừng bạn nhận được',
  }),
  tryAgainLater: 'Động tác quá nhanh，vui lòng thử lại sau',
  none: 'Chưa có',
};
