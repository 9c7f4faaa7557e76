import type { Area } from '../Area';

export const minePage: Area<'minePage'> = {};
