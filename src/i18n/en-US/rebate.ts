import type { Area } from '../Area';

export const rebate: Area<'rebate'> = {};
