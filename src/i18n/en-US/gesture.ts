import type { Area } from '../Area';

export const gesture: Area<'gesture'> = {};
