/**
 * Holds the Korean title and empty-list text of the help center.
 */
export const helpCenter = {
  title: '도움 센터',
  nodata: '데이터 없음',
};
