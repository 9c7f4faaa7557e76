/**
 * Holds two Simplified Chinese texts, a help centre title and a no-data notice.
 */
export const helpCenter = {
  title: '帮助中心',
  nodata: '暂无数据',
};
