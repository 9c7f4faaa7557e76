import type { Area } from '../Area';

export const promotion: Area<'promotion'> = {};
