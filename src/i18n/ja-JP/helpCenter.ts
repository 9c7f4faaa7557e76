/**
 * Holds the Japanese title and empty-list text of the help center.
 */
export const helpCenter = {
  title: 'ヘルプセンター',
  nodata: 'データがありません',
};
