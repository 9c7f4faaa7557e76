import type { Area } from '../Area';
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

export const redPacket: Area<'redPacket'> = {
  theRedPackHasGone: 'Scratched Already',
  theNextTimeOpenRedPackTime: 'Next Scratch Start At',
  doYouHave: 'You still have',
  number: 'Times',
  chanceForPrizeDrawing: 'Lucky Draw',
  congratulationsObtain: 'Congratulations! You earned',
  money: 'RMB',
  verySorry: 'Sorry',
  closeToWinning: 'Keep trying! Prize is still waiting for you!',
  congratulations: 'Congratulations',
  toObtain: drawResult({
    lost: ['Unfortunately', 'you almost have won!'],
    won: ['Congratulation', builder`Rewarded${0}Red Packet！`],
    wonAbove: "Congratulation, You've won",
  }),
  tryAgainLater: 'Slow down your APM and try again later',
  none: 'NONE',
};
