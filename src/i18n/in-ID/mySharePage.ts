/*
 * Holds the Indonesian wording of the referral page: labels, the bonus formula as text and the
 * sentences for the reward rule. Fixed words are plain strings, while sentences with amounts go
 * through builder, whose ${n} names a position in the caller's arguments. The reward rule hands
 * two such sentences to shareRule.
 */
import type { Area } from '../Area';
import { builder } from '../builder';
import { shareRule } from '../builders/shareRule';

/**
 * The second sharedReward sentence leaves out ${1} but keeps the reward at ${2}, so both share one
 * numbering. With 100, 500 and 20 the first names all three, the second only 100 and 20.
 */
export const mySharePage: Area<'mySharePage'> = {
  rewardRule: 'Aturan hadiah',
  shareRecord: 'Riwayat referral',
  friendsShare: 'Ajak teman',
  numberFriendsShare: 'Saya membagikan kepada',
  people: 'orang',
  myShareReward: 'Hadiah referral saya',
  myRewardTimes: 'Saya menerima hadiah',
  time: 'kali',
  myShareDividend: 'Bonus referral saya',
  yuan: 'dollar',
  yourExclusiveLink: 'Tautan referral khusus Anda',
  copyThroughWeChatQQSendFriends: 'Salin, lalu bagikan lewat media sosial!',
  activityIntroduced: 'Tentang promo',
  copy: 'Salin',
  mutualRewards: 'Hadiah bersama',
  sharedReward: shareRule(
    builder`Referensikan teman untuk mendaftar dan deposit ${0}, sekaligus dengan jumlah taruhan lebih dari ${1}, Anda akan mendapatkan hadiah ${2}`,
    builder`Referensikan teman untuk mendaftar dan deposit ${0}, Anda akan mendapatkan hadiah ${2}`,
  ),
  shareDividend: 'Bonus referral',
  bonusEffectiveDividendRatio: 'bonus = taruhan valid teman yang diajak * rasio bonus referral',
  shareNumberValidBettingFriends: 'Teman dengan taruhan valid',
  dividendSharingRatio: 'Rasio bonus referral',
  above: builder`${0}keatas`,
  registrationTime: 'Waktu daftar',
  searchLabel: 'Waktu daftar:',
  quicklyChoose: 'Pilih cepat',
  friendsAccount: 'Akun teman',
  status: 'Status',
  referralBonuses: 'Hadiah referral',
  notDate: 'Belum ada data',
};
