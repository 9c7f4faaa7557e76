export const settingPage = {};
