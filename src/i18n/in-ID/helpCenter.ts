import type { Area } from '../Area';

export const helpCenter: Area<'helpCenter'> = {
  title: 'Pusat bantuan',
  nodata: 'Belum ada data',
};
