/*
 * Holds the Simplified Chinese texts around VIP levels: progress in deposits and bets, rewards and
 * the claiming of them.
 */
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

/**
 * dayProgress gets one template for deposit and bet together and one for each alone, where the
 * single figure is slot 0. In continueDepositAndBet the level moves to slot 2, behind deposit and
 * bet. The numeric keys hold the wording for claim now, under review, received and failed.
 */
export const vip = {
  title: 'VIP权益',
  levelPrivilege: '等级特权',
  vipDetail: 'VIP详情',
  success: '申领成功!',
  totalDepositAmount: '累计存款',
  totalEffectiveAmount: '累计有效投注',
  targetDeposit: '目标存款',
  targetEffectiveStake: '目标有效投注额',
  levelRewards: '等级奖励',
  toBet: '去投注',
  complete: '已完成',
  privilege: {
    initGrad: '您的VIP旅程刚刚开始，正在为您计算权益中。',
    maxGrad: '太厉害了，您的VIP已达到最高级！',
    todayDepositedAndBet: dayProgress({
      both: builder`今日已存款 ${0}，已完成有效投注${1}`,
      deposit: builder`今日已存款 ${0}`,
      bets: builder`今日已完成有效投注${0}`,
    }),
    currentGradReward: builder`尊敬的${0}玩家，您当前享受的权益`,
    nextGradReward: builder`升级${0}，即可享受以下权益`,
    vip_promotion: '晋级彩金',
    vip_weekly: '周礼金',
    vip_monthly: '月礼金',
    continueDeposit: builder`继续存款${0}，即可升级到${1}`,
    continueBet: builder`继续有效投注${0}，即可升级到${1}`,
    continueDepositAndBet: builder`继续存款${0}，同时有效投注${1}，即可升级到${2}`,
    currentVip: builder`当前会员等级${0}`,
    10: '马上申领',
    30: '火速审核中',
    40: '已领取',
    50: '申领失败',
    canClaim: '可申领',
  },
};
