import type { Area } from '../Area';

export const home: Area<'home'> = {};
