export const mineFavorites = {};
