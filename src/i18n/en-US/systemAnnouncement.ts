import type { Area } from '../Area';

export const systemAnnouncement: Area<'systemAnnouncement'> = {};
