/*
 * Holds the Traditional Chinese texts around VIP levels: progress in deposits and bets, rewards
 * and the claiming of them.
 */
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

/**
 * Slots count from 0 in each template, so the bet is slot 1 in both but slot 0 in bets, and the
 * level to reach is slot 1 in continueBet but slot 2 in continueDepositAndBet. The numeric keys
 * hold the wording for claim now, under review, received and failed.
 */
export const vip = {
  title: 'VIP權益',
  levelPrivilege: '等級特權',
  vipDetail: 'VIP詳情',
  success: '申領成功!',
  totalDepositAmount: '累計存款',
  totalEffectiveAmount: '累計有效投注',
  targetDeposit: '目標存款',
  targetEffectiveStake: '目標有效投注額',
  levelRewards: '等級獎勵',
  toBet: '去投注',
  complete: '已完成',
  privilege: {
    initGrad: '您的VIP旅程剛剛開始，正在為您計算權益中。',
    maxGrad: '太厲害了，您的VIP已達到最高級！',
    todayDepositedAndBet: dayProgress({
      both: builder`今日已存款 ${0}，已完成有效投注${1}`,
      deposit: builder`今日已存款 ${0}`,
      bets: builder`今日已完成有效投注${0}`,
    }),
    currentGradReward: builder`尊敬的${0}玩家，您當前享受的權益`,
    nextGradReward: builder`升級${0}，即可享受以下權益`,
    vip_promotion: '晉級彩金',
    vip_weekly: '週禮金',
    vip_monthly: '月禮金',
    continueDeposit: builder`繼續存款${0}，即可升級到${1}`,
    continueBet: builder`繼續有效投注${0}，即可升級到${1}`,
    continueDepositAndBet: builder`繼續存款${0}，同時有效投注${1}，即可升級到${2}`,
    currentVip: builder`當前會員等級${0}`,
    10: '馬上申領',
    30: '火速審核中',
    40: '已領取',
    50: '申領失敗',
    canClaim: '可申領',
  },
};
