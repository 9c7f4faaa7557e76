/*
 * Holds the Indonesian labels of the settings screen as plain texts, with a type annotation that
 * the compiler checks them against.
 */
import type { Area } from '../Area';

export const settingPage: Area<'settingPage'> = {
  setUp: 'Pengaturan',
  aboutUs: 'Tentang kami',
  registrationTerms: 'Syarat pendaftaran',
  logOut: 'Logout',
  knocks: 'Kunci pola',
  voice: 'Suara',
  push: 'Notifikasi',
  checkVersion: 'Cek versi',
  alreadyNew: 'Ini adalah versi terbaru',
  findNewUseVersion: 'Menemukan versi baru yang bisa digunakan',
};
