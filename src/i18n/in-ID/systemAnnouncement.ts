/*
 * Holds the Indonesian wording for game and system announcements, their date filter and the
 * reloading of the list.
 */
import type { Area } from '../Area';

/**
 * dropDownRefresh, releaseRefresh, theRefresh and refreshComplete word successive stages of one
 * pull gesture, so they should be translated together.
 */
export const systemAnnouncement: Area<'systemAnnouncement'> = {
  gameAnnouncement: 'Pengumuman game',
  systemAnnouncement: 'Pengumuman sistem',
  latestAnnouncement: 'Info terbaru',
  systemAnnouncementDetails: 'Detail pengumuman sistem',
  allTypes: 'Semua',
  gameAnnouncementDetails: 'Detail pengumuman game',
  selectStartDate: 'Pilih tanggal mulai',
  startDate: 'Tanggal mulai',
  selectEndDate: 'Pilih tanggal akhir',
  endDate: 'Tanggal akhir',
  search: 'Cari',
  noMessageRecordYet: 'Belum ada pesan',
  releaseRefresh: 'Lepas untuk memuat ulang',
  dropDownRefresh: 'Tarik ke bawah untuk memuat ulang',
  theRefresh: 'Memuat ulang...',
  refreshComplete: 'Selesai dimuat ulang',
  isTheLastPage: 'Sudah halaman terakhir',
};
