/*
 * Holds the Indonesian wording for rakeback: totals, the claim dialog, the history columns and a
 * hint on how the amount is worked out. Nothing is calculated here, so warmPrompt has to be
 * reworded whenever the rule it explains changes.
 */
import type { Area } from '../Area';
import { builder } from '../builder';

/**
 * Some labels, such as lastTime, end in their own colon and others do not. In confirmTip the
 * moment comes first and the amount second.
 */
export const rebate: Area<'rebate'> = {
  rebate: 'Rakeback',
  allEffectiveTransaction: 'Total nominal taruhan :',
  dayReceiveRakeBack: 'Total rakeback hari ini：',
  dayUnReceiveRakeBack: 'Jumlah rakeback yang belum diberikan:',
  lastTime: 'Waktu rakeback sebelumnya:',
  rakeBack: 'Klaim rakeback',
  refresh: '1 klik refresh',
  record: 'Riwayat',
  gameName: 'Nama game',
  gameType: 'Jenis game',
  rakeBackRatio: 'Rasio rakeback',
  receiveRakeBack: 'Sudah diberikan',
  stayBackMoney: 'Belum diberikan',
  effectiveTransaction: 'Taruhan valid',
  rakeBackTime: 'Waktu rakeback',
  rakeBackDate: 'Tanggal rabat：',
  search: 'Cari',
  rakeBackCash: 'Jumlah rakeback',
  cancel: 'Batal',
  sure: 'Klaim',
  rebateHint: 'Info rakeback',
  getSuccess: 'Klaim berhasil',
  refreshPrompt: 'Info refresh',
  warmPrompt:
    'Tips: Rakeback dihitung hanya dari taruhan valid hari itu. Jika total rakeback hari itu masih tersisa setelah dikurangi jumlah yang sudah diberikan, sisanya dibagikan bersama rakeback default pada hari berikutnya.',
  confirmTip: builder`Per ${0}, rakeback yang dapat Anda klaim adalah ${1}`,
};
