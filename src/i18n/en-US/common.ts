import type { Area } from '../Area';

export const common: Area<'common'> = {};
