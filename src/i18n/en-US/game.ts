import type { Area } from '../Area';

export const game: Area<'game'> = {};
