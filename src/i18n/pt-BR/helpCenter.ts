/**
 * Gives the help centre its title and no-data text in Brazilian Portuguese.
 */
export const helpCenter = {
  title: 'Central de ajuda',
  nodata: 'Nenhum dado',
};
