/**
 * Holds two Traditional Chinese texts, a help centre title and a no-data notice.
 */
export const helpCenter = {
  title: '幫助中心',
  nodata: '暫無數據',
};
