import type { Area } from '../Area';

export const enterGame: Area<'enterGame'> = {};
