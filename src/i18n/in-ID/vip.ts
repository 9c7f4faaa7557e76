/*
 * Holds the Indonesian wording of the VIP page: totals, targets, rewards and the state of a claim.
 * Fixed labels are strings, and sentences with amounts or levels are builders that take their
 * values by position. The day's progress has three wordings, grouped by dayProgress.
 */
import type { Area } from '../Area';
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

/**
 * The numbering differs between sentences: the stake is ${1} in both but ${0} in bets, and the
 * next level is ${1} in continueBet but ${2} in continueDepositAndBet. So 100, 500 and VIP3 fit
 * only the last. The keys 10 to 50 become strings in a lookup path, as in privilege.10.
 */
export const vip: Area<'vip'> = {
  title: 'Benefit VIP',
  levelPrivilege: 'Hak istimewa level',
  vipDetail: 'Detail VIP',
  success: 'Berhasil diajukan!',
  totalDepositAmount: 'Total deposit',
  totalEffectiveAmount: 'Total taruhan valid',
  targetDeposit: 'Target deposit',
  targetEffectiveStake: 'Target taruhan valid',
  levelRewards: 'Hadiah level',
  toBet: 'Bertaruh',
  complete: 'Selesai',
  privilege: {
    initGrad: 'Perjalanan VIP Anda baru dimulai, benefit Anda sedang dihitung.',
    maxGrad: 'Luar biasa, VIP Anda sudah mencapai level tertinggi!',
    todayDepositedAndBet: dayProgress({
      both: builder`Hari ini sudah deposit ${0}，taruhan sukses${1}`,
      deposit: builder`Hari ini telah deposit ${0}`,
      bets: builder`Hari ini telah bertaruh${0}`,
    }),
    currentGradReward: builder`Pemain ${0} yang terhormat, hak Anda saat ini`,
    nextGradReward: builder`Tingkatkan ${0} untuk menikmati manfaat berikut`,
    vip_promotion: 'Bonus naik level',
    vip_weekly: 'Bonus mingguan',
    vip_monthly: 'Bonus bulanan',
    continueDeposit: builder`Lanjutkan deposit ${0} untuk meningkatkan ke ${1}`,
    continueBet: builder`Lanjutkan taruhan ${0}，untuk meningkatkan ke ${1}`,
    continueDepositAndBet: builder`Lanjutkan deposit ${0}，dan disaat bersamaan bertaruh ${1}，untuk meningkatkan ke ${2}`,
    currentVip: builder`saat ini level member ${0}`,
    10: 'Segera ajukan',
    30: 'Sedang diverifikasi dengan cepat',
    40: 'Sudah diklaim',
    50: 'Pengajuan gagal',
    canClaim: 'Bisa diajukan',
  },
};
