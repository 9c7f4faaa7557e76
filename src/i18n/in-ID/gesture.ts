import type { Area } from '../Area';
import { builder } from '../builder';

export const gesture: Area<'gesture'> = {
  cleanGesture: 'Hapus sandi pola',
  drawGesture: 'Silakan gambar pola untuk membuka kunci',
  forgetGesture: 'Lupa sandi pola?',
  password: 'Sandi login',
  passwordPlaceholder: 'Silakan masukkan sandi login',
  verifyPassword: 'Verifikasi sandi login',
  passwordTips:
    'Silakan masukkan sandi login untuk verifikasi. Sandi pola hanya bisa diatur ulang dengan akun yang membuatnya',
  nextStep: 'Lanjut',
  forgetPassword: 'Lupa sandi?',
  toastPasswordRequired: 'Silakan masukkan sandi login',
  toastReLogin: 'Kesempatan mencoba sudah habis, silakan login kembali',
  toastCustomerError: 'Jaringan bermasalah atau tautan layanan pelanggan belum diatur',
  setGesture: 'Silakan gambar pola baru',
  setGestureTitle: 'Atur sandi pola',
  confirmGesture: 'Silakan konfirmasi sandi pola',
  toastPointsRequired: 'Harap pilih setidaknya 4 titik',
  toastSetSuccess: 'Sandi berhasil diatur',
  toastPasswordNoMatch: 'Kedua sandi tidak sama, silakan atur kembali',
  toastLaterTry: 'Sandi pola salah, silakan tunggu 30 detik dan coba lagi',
  onlineService: 'Layanan pelanggan',
  restGestureTimes: builder`kesalahan gerakan，masih bisa masukkan${0}kali`,
  restLoginTimes: builder`akun login dan password tidak sesuai, coba lagi dalam${0}kali`,
};
