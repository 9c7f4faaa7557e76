import type { Area } from '../Area';

export const game: Area<'game'> = {
  searchBtn: 'Cari',
  changeLayout: 'Ganti tampilan',
  searchPlaceholder: 'Silakan masukkan nama game',
  startGame: 'Mulai bermain',
  noData: 'Game tidak ditemukan',
  allGames: 'Semua game',
  ravix: 'TAVELO',
  lastPage: 'Sudah halaman terakhir...',
  loadingTxt: 'Sedang mengumpulkan keberuntungan untuk Anda',
  enterGameErr: 'Gagal masuk ke game',
  loadingMore: 'Memuat lebih banyak...',
  gameLoading: 'Memuat game...',
  moreGames: 'Game lainnya',
  noGames: 'Game tidak ditemukan',
  noActivities: 'Belum ada promo',
};
