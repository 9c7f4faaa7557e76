import type { Area } from '../Area';

export const helpCenter: Area<'helpCenter'> = {
  title: 'Help Center',
  nodata: 'No Data has been Found',
};
