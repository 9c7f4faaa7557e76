/*
 * Holds the Indonesian wording for opening a red packet, with the draw's outcome texts handed to
 * drawResult as one group.
 */
import type { Area } from '../Area';
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

/**
 * The lost pair repeats verySorry and closeToWinning, and the won pair opens with congratulations.
 * They are copies, so change both places together.
 */
export const redPacket: Area<'redPacket'> = {
  theRedPackHasGone: 'Angpao kali ini sudah habis',
  theNextTimeOpenRedPackTime: 'Angpao berikutnya dibuka pada',
  doYouHave: 'Anda masih punya',
  number: 'kali',
  chanceForPrizeDrawing: 'kesempatan undian',
  congratulationsObtain: 'Selamat, Anda mendapatkan',
  money: 'dollar',
  verySorry: 'maaf',
  closeToWinning: 'sedikit lagi anda mendapatkan hadiah !',
  congratulations: 'selamat',
  toObtain: drawResult({
    lost: ['maaf', 'sedikit lagi anda mendapatkan hadiah !'],
    won: ['selamat', builder`mendapatkan angpao ${0}!`],
    wonAbove: 'selamat anda mendapatkan',
  }),
  tryAgainLater: 'Terlalu cepat, silakan tunggu sebentar lalu coba lagi',
  none: 'Belum ada',
};
