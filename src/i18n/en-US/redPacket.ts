import type { Area } from '../Area';

export const redPacket: Area<'redPacket'> = {};
