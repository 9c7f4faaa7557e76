export const redPacket = {};
