import type { Area } from '../Area';

export const mineFavorites: Area<'mineFavorites'> = {};
