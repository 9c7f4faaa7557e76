import type { Area } from '../Area';

const noService = 'Maaf, tautan layanan pelanggan belum diatur, silakan coba lagi nanti';

export const error: Area<'error'> = {
  onlineService: 'Layanan pelanggan',
  returnIndex: 'Kembali ke beranda',
  errorToast: 'Maaf, waktu memuat habis. Silakan kembali ke halaman sebelumnya atau muat ulang halaman',
  303: { errorToast: 'Jaringan bermasalah, silakan buka ulang aplikasi' },
  400: { errorToast: 'Parameter permintaan salah' },
  404: {
    errorToast: 'Alamat yang diminta tidak ditemukan',
    pageDoesNotExist: 'Maaf, halaman tidak ditemukan',
    contactCustomerService: 'Silakan kembali ke beranda dan coba lagi',
  },
  500: { errorToast: 'Layanan sedang bermasalah' },
  502: { errorToast: 'Jaringan bermasalah, silakan ganti jaringan atau muat ulang halaman' },
  603: { errorToast: 'Jaringan bermasalah, silakan ganti jaringan atau muat ulang halaman' },
  605: {
    blockingAccess: 'Lokasi Anda melarang akses 605',
    unableService:
      'Maaf, wilayah Anda berada di luar jangkauan layanan kami, jadi kami belum dapat melayani Anda!',
    ipAddress: 'Alamat IP:',
  },
  606: {
    kickedOut: 'Anda telah dikeluarkan...',
    forcedPlayContactService:
      'Akun Anda mungkin login di tempat lain atau terlalu lama tidak aktif, sehingga Anda dikeluarkan. Jika ada pertanyaan, silakan hubungi layanan pelanggan kami.',
    onlineService: 'Layanan pelanggan',
    notSetService: noService,
  },
  607: {
    errorToast: 'Sudah dikirim sebelumnya',
    suspendAccess: 'Situs sedang dalam pemeliharaan, akses dihentikan sementara',
    systemUpgradeCustomerService:
      'Maaf! Sistem sedang ditingkatkan dan akses dihentikan sementara. Jika ada pertanyaan, silakan hubungi layanan pelanggan kami.',
    notSetService: noService,
    onlineService: 'Layanan pelanggan',
  },
  801: {
    errorToast: 'Waktu koneksi habis',
    title: 'Maaf, waktu memuat habis',
    content: 'Silakan ketuk untuk mencoba lagi',
    btnTxt: 'Coba lagi',
  },
};
