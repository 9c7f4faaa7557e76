/** Where the site keeps its pictures. */
export const picture = (name: string): string => `/fserver/files/${name}.webp`;
