import type { Area } from '../Area';

export const securityCenter: Area<'securityCenter'> = {};
