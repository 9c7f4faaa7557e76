/**
 * Holds two Vietnamese texts, a help centre title and a no-data notice.
 */
export const helpCenter = {
  title: 'Trung tâm trợ giúp',
  nodata: 'Chưa có dữ liệu',
};
