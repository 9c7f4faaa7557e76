import type { Area } from '../Area';
import { builder } from '../builder';

export const forgotPassword: Area<'forgotPassword'> = {
  forgotPassword: 'Lupa sandi',
  pleaseYourAccountNumber: 'Silakan masukkan username',
  account: 'Username',
  nextStep: 'Lanjut',
  contactCustomerService: 'Hubungi layanan pelanggan',
  setLoginPassword: 'Atur sandi login',
  NewPassword: 'Sandi baru',
  confirmPassword: 'Konfirmasi sandi',
  pleaseEnterNewPassword: 'Silakan masukkan 6-20 huruf, angka, atau simbol',
  pleaseEnterPasswordAgain: 'Silakan masukkan kembali sandi',
  modify: 'Ubah',
  enterVerificationCode: 'Masukkan kode verifikasi',
  pleaseEnterVerificationCode: 'Silakan masukkan kode verifikasi',
  verificationCode: 'Kode verifikasi',
  verificationCodeBeenSentPhone: builder`Telah dikirim ke${0}SMS untuk verifikasi`,
  toResend: 'Kirim ulang',
  operationFailure: 'Gagal diproses',
  cancel: 'Batal',
  determine: 'OK',
  operationSuccessful: 'Berhasil diproses',
  notSetService: 'Maaf, tautan layanan pelanggan belum diatur, silakan coba lagi nanti',
  customerLinkError: 'Jaringan bermasalah atau tautan layanan pelanggan belum diatur',
};
