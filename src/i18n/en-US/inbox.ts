import type { Area } from '../Area';

export const inbox: Area<'inbox'> = {};
