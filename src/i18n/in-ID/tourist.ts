/*
 * Holds the Indonesian wording shown to guest accounts: refusals, the risk warning, the upgrade
 * message and the offer to open the app. Every entry is a plain string, so a caller has no values
 * to pass. Long messages are split over several keys, which have to read on from one another.
 */
import type { Area } from '../Area';

/**
 * The suffixes lag behind the printed numbers: successfulContent is point 1, successfulContent0
 * point 2 and successfulContent1 point 3. The leading space in guest parts it from a word put
 * before it, and the leading tabs indent the risk paragraphs. Trimming these strings changes the
 * layout.
 */
export const tourist: Area<'tourist'> = {
  depositMsg: 'Akun Anda belum memiliki sandi keamanan, silakan atur dulu.',
  withdrawMsg:
    'Maaf, akun tamu tidak dapat menarik dana. Demi keamanan akun Anda, silakan upgrade ke akun resmi.',
  account: 'Upgrade akun',
  setting: 'Atur sekarang',
  updateLoginPwd:
    'Maaf, akun tamu tidak dapat mengubah sandi login. Demi keamanan akun Anda, silakan upgrade ke akun resmi.',
  cancel: 'Batal',
  updateSecurityPassword:
    'Maaf, akun tamu tidak dapat mengubah sandi keamanan. Demi keamanan akun Anda, silakan upgrade ke akun resmi.',
  title: 'Tips',
  warningTitle: 'Peringatan risiko',
  successfulTitle: 'Selamat, akun Anda berhasil di-upgrade!',
  riskContent:
    '\t Halo! Mode tamu hanya untuk pemain baru yang ingin mencoba situs ini. Jika akun tamu dipakai untuk deposit, penarikan, atau transaksi dana lainnya, atau jika Anda lupa data loginnya, dana di dalamnya tidak dapat dikembalikan. Demi keamanan dana Anda, kami sarankan salah satu cara berikut:',
  riskSubTitle: '\tKetuk "Peningkatan Akun" di bawah untuk upgrade ke akun resmi',
  riskSubTitle0: '\tAtau ketuk "Salin Akun" di bawah untuk menyalin data akun tamu, lalu simpan sendiri.',
  riskTitle: 'Salin akun',
  risk: 'terhormat',
  guest: ' Turis',
  absent: 'Jangan tampilkan lagi hari ini',
  successful: 'Selamat, akun Anda berhasil di-upgrade!',
  successfulSubTitle: 'Anda akan menikmati keuntungan berikut:',
  successfulContent: '1. Bebas transfer, lebih praktis;',
  successfulContent0: '2. Ambil bonus Anda kapan pun dan di mana pun;',
  successfulContent1: '3. Bisa berpartisipasi di lebih banyak promo.',
  close: 'Tutup',
  jumpThirdAppTitle: 'Unduh APP sekarang untuk tampilan terbaik',
  startApp: 'Buka APP sekarang',
  startH5: 'Coba H5 sekarang',
  onlineService: 'Layanan pelanggan',
  copySuccess: 'Berhasil disalin',
};
