import type { Area } from '../Area';

export const helpCenter: Area<'helpCenter'> = {};
