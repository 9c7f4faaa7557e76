import type { Area } from '../Area';

export const registerPage: Area<'registerPage'> = {};
