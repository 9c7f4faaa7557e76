import type { Area } from '../Area';
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

export const lineDetection: Area<'lineDetection'> = {
  experience: 'Coba sekarang',
  retry: 'Coba lagi',
  checkDetail: 'Lihat detail',
  close: 'Tutup',
  checking: liveVoice('Sedang mendapatkan jalur untuk Anda, harap tunggu...'),
  checkingSuccess: liveVoice('Pengecekan jalur berhasil, sedang memasuki...'),
  entering: liveVoice('Sedang memasuki...'),
  skip: builder`${0}loncat`,
  error: {
    network: {
      title: 'Koneksi jaringan gagal',
      message: 'Koneksi jaringan gagal, pastikan jaringan Anda normal lalu coba lagi!',
    },
    line: {
      title: 'Gagal mendapatkan jalur',
      message: 'Gagal mendapatkan jalur, pastikan jaringan Anda normal lalu coba lagi!',
    },
    host: {
      title: 'Gagal terhubung ke server',
      message: faultReport(
        builder`terjadi kesalahan, harap hubungi layanan pelanggan dan berikan informasi berikut:\n saat ini ip:${0}\n versi :v${1}`,
        'pengambilan gagal',
      ),
    },
    checkDo: {
      title: 'Pengecekan jalur gagal',
      message: 'Pengecekan jalur gagal, pastikan jaringan Anda normal lalu coba lagi!',
    },
  },
};
