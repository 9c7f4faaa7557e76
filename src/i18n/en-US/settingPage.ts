import type { Area } from '../Area';

export const settingPage: Area<'settingPage'> = {};
