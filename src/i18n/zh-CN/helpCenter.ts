export const helpCenter = {};
