/*
 * Supplies the Thai texts of the red packet draw and its result.
 */
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

/**
 * `toObtain` repeats `verySorry`, `closeToWinning` and `congratulations` in its pairs, so a new
 * wording has to go into both places. The amount has a slot in the second `won` text, whereas
 * `wonAbove` is a plain string.
 */
export const redPacket = {
  theRedPackHasGone: 'อั่งเปารอบนี้หมดแล้ว',
  theNextTimeOpenRedPackTime: 'เวลาเปิดอั่งเปาครั้งต่อไป',
  doYouHave: 'ท่านยังมี',
  number: 'ครั้ง',
  chanceForPrizeDrawing: 'โอกาสจับสลาก',
  congratulationsObtain: 'ยินดีด้วยท่านได้รับ',
  money: 'หยวน',
  verySorry: 'น่าเสียดายอย่างยิ่ง',
  closeToWinning: 'อีกนิดเดียวก็ถูกรางวัลแล้วเชียว!',
  congratulations: 'ยินดีด้วย',
  toObtain: drawResult({
    lost: ['น่าเสียดายอย่างยิ่ง', 'อีกนิดเดียวก็ถูกรางวัลแล้วเชียว!'],
    won: ['ยินดีด้วย', builder`ท่านได้รับอั่งเปา ${0}！`],
    wonAbove: 'ยินดีกับท่านด้วย',
  }),
  tryAgainLater: 'กดเร็วเกินไป ลองอีกครั้ง',
  none: 'ยังไม่มี',
};
