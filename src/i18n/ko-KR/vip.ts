/*
 * Holds the Korean wording of the VIP page, from totals and targets to the state of a claim.
 * Sentences with amounts or levels are builders, and dayProgress groups the three wordings for the
 * day's deposit and bets.
 */
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

/**
 * A value's position depends on the sentence: the next level is ${1} after a deposit or a bet
 * alone, but ${2} when both are asked for. For 100, 500 and VIP3 continueDepositAndBet names all
 * three in that order.
 */
export const vip = {
  title: 'VIP권리',
  levelPrivilege: '등급 특전',
  vipDetail: 'VIP 상세',
  success: '신청 성공!',
  totalDepositAmount: '누적 예금',
  totalEffectiveAmount: '누적 유효 베팅',
  targetDeposit: '목표 예금',
  targetEffectiveStake: '목표 유효 베팅액',
  levelRewards: '등급 보너스',
  toBet: '베팅하기',
  complete: '완료',
  privilege: {
    initGrad: '고객님의 VIP 여정이 막 시작되었습니다. 혜택을 계산 중입니다.',
    maxGrad: '대단합니다! 최고 VIP 등급에 도달했습니다!',
    todayDepositedAndBet: dayProgress({
      both: builder`이미 완료된 금일 예금 ${0}，이미 완료된 유효 베팅${1}`,
      deposit: builder`이미 완료된 금일 예금 ${0}`,
      bets: builder`금일 완료된 유효 베팅${0}`,
    }),
    currentGradReward: builder`존경하는 ${0}유저님，당신이 현재 받고 계신 혜택`,
    nextGradReward: builder`${0} 업그레이드, 즉시 이하의 혜택을 누리실 수 있습니다`,
    vip_promotion: '승급 보너스',
    vip_weekly: '주간 보너스',
    vip_monthly: '월간 보너스',
    continueDeposit: builder`계속해서 ${0} 예금，즉시 ${1}로 업그레이드`,
    continueBet: builder`계속해서 ${0} 유효 베팅，바로 ${1}로 업그레이드`,
    continueDepositAndBet: builder`계속해서 ${0}예금，동시에 ${1} 유효베팅，즉시 ${2}로 업그레이드`,
    currentVip: builder`현재 회원 등급${0}`,
    10: '바로 신청',
    30: '빠르게 심사 중',
    40: '이미 수령',
    50: '신청 실패',
    canClaim: '신청 가능',
  },
};
