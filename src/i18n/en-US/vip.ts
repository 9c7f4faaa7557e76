import type { Area } from '../Area';

export const vip: Area<'vip'> = {};
