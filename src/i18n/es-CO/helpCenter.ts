export const helpCenter = {
  title: 'Centro de ayuda',
  nodata: 'No hay datos',
};
