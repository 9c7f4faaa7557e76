/**
 * Gives the help centre its title and no-data text in Thai.
 */
export const helpCenter = {
  title: 'ศูนย์ช่วยเหลือ',
  nodata: 'ไม่มีข้อมูล',
};
