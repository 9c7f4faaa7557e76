import type { Area } from '../Area';

export const bettingRecord: Area<'bettingRecord'> = {
  betsDate: 'Tanggal taruhan',
  bettingNumber: 'Taruhan',
  bettingRecord: 'Riwayat taruhan',
  bettingRecordDetails: 'Detail riwayat taruhan',
  bettingSeveral: 'Taruhan Beberapa:',
  bettingTime: 'Waktu taruhan',
  cancelOrder: 'Dibatalkan',
  combined: 'Total:',
  gameName: 'Nama game',
  loading: 'Memuat...',
  noRelevantDataAreAvailable: 'Belum ada data',
  noSettlement: 'Belum selesai',
  orderSettle: 'Selesai',
  search: 'Cari',
  sendBonuses: 'Bonus keuntungan taruhan:',
  sendColor: 'Payout',
  status: 'Status',
  totalHandle: 'Jumlah dana taruhan:',
  validBetAmount: 'Jumlah Taruhan Berlaku:',
};
