import type { Area } from '../Area';

export const customerService: Area<'customerService'> = {};
