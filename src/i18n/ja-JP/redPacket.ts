/*
 * Holds the Japanese wording for opening a bonus packet; drawResult receives the lost and won
 * texts as one group.
 */
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

/**
 * The texts inside toObtain repeat verySorry, closeToWinning and congratulations by copy, so edit
 * them together.
 */
export const redPacket = {
  theRedPackHasGone: '今回のボーナスプレゼントは終了しました',
  theNextTimeOpenRedPackTime: '次のボーナスプレゼントの時間',
  doYouHave: 'あります',
  number: '回',
  chanceForPrizeDrawing: '抽選チャンス',
  congratulationsObtain: '獲得おめでとうございます',
  money: '元',
  verySorry: '残念',
  closeToWinning: 'あと少しで当たりでした!',
  congratulations: 'おめでとうございます',
  toObtain: drawResult({
    lost: ['残念', 'あと少しで当たりでした!'],
    won: ['おめでとうございます', builder`${0}のボーナスを獲得しました！`],
    wonAbove: '取得おめでとうございます',
  }),
  tryAgainLater: '操作が速すぎます。少し待ってから再度お試しください',
  none: '未定',
};
