import type { Area } from '../Area';

export const nationalPromotion: Area<'nationalPromotion'> = {};
