import type { Area } from '../Area';

export const deposit: Area<'deposit'> = {};
