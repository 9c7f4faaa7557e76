/*
 * Holds the Japanese wording of the VIP page, from totals and targets to the state of a claim.
 * Sentences with amounts or levels are builders, and dayProgress groups the three wordings for the
 * day's deposit and bets.
 */
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

/**
 * Each wording counts its own values. The stake is ${1} in both but ${0} in bets, so bets called
 * with 50 ends in ベッティング50. Swapping two numbers would still pass packFaults, which looks only for
 * the presence of each value.
 */
export const vip = {
  title: 'VIP権利',
  levelPrivilege: 'レベル特典',
  vipDetail: 'VIP詳細',
  success: '受領申請しました!',
  totalDepositAmount: '累計入金',
  totalEffectiveAmount: '累計有効ベット',
  targetDeposit: '目標入金額',
  targetEffectiveStake: '目標有効ベット額',
  levelRewards: 'レベル報酬',
  toBet: 'ベットする',
  complete: '達成',
  privilege: {
    initGrad: 'お客様のVIPの旅は始まったばかりです。特典を計算しています。',
    maxGrad: '素晴らしい！最高のVIPレベルに達しました！',
    todayDepositedAndBet: dayProgress({
      both: builder`本日の入金${0}，完了済みの有効ベッティング${1}`,
      deposit: builder`本日の入金 ${0}`,
      bets: builder`完了済みの有効ベッティング${0}`,
    }),
    currentGradReward: builder`親愛なる${0}プレーヤー様，あなたが現在享受している権利`,
    nextGradReward: builder`${0}にアップグレードすると下記の権利を享受できます`,
    vip_promotion: '昇級賞金',
    vip_weekly: '週間ギフト',
    vip_monthly: '月間ギフト',
    continueDeposit: builder`入金を続けることで${0}，${1}にアップグレード可能`,
    continueBet: builder`有効ベットを継続することで${0}，${1}にアップグレード可能`,
    continueDepositAndBet: builder`入金${0}と同時に有効ベッティング${1}することで，${2}にアップグレード可能`,
    currentVip: builder`現在の会員レベル${0}`,
    10: 'すぐに受領申請する',
    30: '快速審査中',
    40: '受取済みです',
    50: '受領申請に失敗',
    canClaim: '受領申請可能',
  },
};
