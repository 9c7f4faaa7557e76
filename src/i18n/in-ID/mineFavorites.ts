import type { Area } from '../Area';
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

export const mineFavorites: Area<'mineFavorites'> = {
  temporarilyData: 'Belum ada data',
  myCollection: 'Favorit saya',
  recentlyPlayed: 'Terakhir main',
  playedGamesRecently: 'Belum ada game yang dimainkan',
  collectYourFavoriteGames: 'Belum ada game favorit',
  startGame: 'Mulai bermain',
  cancelCollection: 'Hapus dari favorit',
  loginTime: builder`terakhir login ${0}`,
  playedType: playedOrder('Oleh waktu', 'Menurut waktu'),
  playCount: builder`Minggu lalu ${0} kelas dua`,
  aiGameToast: '[Pemilik olahraga] harus pergi ke paket olahraga APP untuk bermain',
};
