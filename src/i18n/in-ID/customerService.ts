import type { Area } from '../Area';
import { builder } from '../builder';

export const customerService: Area<'customerService'> = {
  deviceInformation: 'Info perangkat',
  customer: 'Online service',
  screenCapture: 'Ambil screenshot',
  errorInfo:
    'Tidak ada izin membaca dan menulis. Harap buka di [Pengaturan] - [Izin Aplikasi] - [Aplikasi XX]',
  notSetService: 'Maaf, tautan layanan pelanggan belum diatur, silakan coba lagi nanti',
  account: builder`akun member：${0}`,
  loginIP: builder`alamat IP：${0} ${1}`,
  phoneModel: builder`jenis handphone：${0}`,
  phoneSystemVersion: builder` versi sistem handphone：${0}`,
  appVersion: builder`APP：V${0}${1}`,
  currentTime: builder`waktu saat ini：${0}`,
  ipAddress: 'Alamat IP',
  deviceModel: 'ID perangkat',
};
