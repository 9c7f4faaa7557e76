import type { Area } from '../Area';

export const mySharePage: Area<'mySharePage'> = {};
