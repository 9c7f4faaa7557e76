import type { Area } from '../Area';

export const tourist: Area<'tourist'> = {};
