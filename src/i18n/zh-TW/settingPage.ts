/**
 * Holds the Traditional Chinese labels of a settings menu, from terms and log-out to the version
 * check.
 */
export const settingPage = {
  setUp: '設置',
  aboutUs: '關於我們',
  registrationTerms: '註冊條款',
  logOut: '登出',
  knocks: '手勢解鎖',
  voice: '聲音',
  push: '推送',
  checkVersion: '版本檢測',
  alreadyNew: '已是最新版本:',
  findNewUseVersion: '發現可用新版本',
};
