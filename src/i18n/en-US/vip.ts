import type { Area } from '../Area';
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

export const vip: Area<'vip'> = {
  title: 'VIP Benefits',
  levelPrivilege: 'Level privilege',
  vipDetail: 'VIP details',
  success: 'Claim successful!',
  totalDepositAmount: 'Accumulated deposit',
  totalEffectiveAmount: 'Cumulative effective bets',
  targetDeposit: 'Target Deposit',
  targetEffectiveStake: 'Target Effective Bet Amount',
  levelRewards: 'Tier Reward',
  toBet: 'Place Bet',
  complete: 'Completed',
  privilege: {
    initGrad: 'Your VIP journey has just begun and is calculating the equity for you.',
    maxGrad: 'Bravo! your VIP has reached the max level！',
    todayDepositedAndBet: dayProgress({
      both: builder`Deposited today ${0}, Effective bets completed ${1}`,
      deposit: builder`Deposited today ${0}`,
      bets: builder`Effective bets completed today${0}`,
    }),
    currentGradReward: builder`Dear Player${0}, your current rights`,
    nextGradReward: builder`upgrade${0}, to enjoy below privileges `,
    vip_promotion: 'Advance Bonus',
    vip_weekly: 'Weekly Bonus',
    vip_monthly: 'Monthly Bonus',
    continueDeposit: builder`Continue to deposit ${0} to upgrade to ${1}`,
    continueBet: builder`Continue to bet ${0}, you can upgrade to ${1}`,
    continueDepositAndBet: builder`continue to deposit${0}，and with effective bets of${1}, will be promoted to ${2}`,
    currentVip: builder`Current member level${0}`,
    10: 'Apply now',
    30: 'Rapidly review',
    40: 'Acquired',
    50: 'Failed to apply',
    canClaim: 'Can be claimed',
  },
};
