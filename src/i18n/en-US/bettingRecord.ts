import type { Area } from '../Area';

export const bettingRecord: Area<'bettingRecord'> = {};
