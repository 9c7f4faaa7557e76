export const enterGame = {};
