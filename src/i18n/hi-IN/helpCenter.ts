import type { Area } from '../Area';

export const helpCenter: Area<'helpCenter'> = {
  title: 'सहायता केंद्र',
  nodata: 'अभी कोई डेटा नहीं है',
};
