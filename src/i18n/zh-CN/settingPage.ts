/*
 * Holds the Simplified Chinese labels of a settings menu and the paragraphs of an about page.
 */
import { settings } from '@/platform/settings';

/**
 * The last entry is read from settings.licenceZh once, when the module loads; a later assignment
 * to that setting doesn't reach this object.
 */
export const settingPage = {
  setUp: '设置',
  aboutUs: '关于我们',
  registrationTerms: '注册条款',
  logOut: '退出登录',
  knocks: '锁屏手势',
  voice: '声音',
  push: '推送',
  checkVersion: '版本检测',
  alreadyNew: '已是最新版本:',
  findNewUseVersion: '发现可用新版本',
  durnavoAboutUs: '关于DURNAVO',
  durnavoContent1:
    'DURNAVO是深受玩家喜爱的大型线上娱乐平台，汇集真人视讯、电子游戏、彩票、棋牌、捕鱼、体育和电竞，精彩游戏应有尽有。',
  durnavoContent2:
    'DURNAVO与多家知名游戏供应商携手合作，为您带来优质的游戏体验，并严格遵守牌照所在地的博彩监管规定，确保游戏公平公正。',
  durnavoContent3:
    'DURNAVO始终坚持诚信经营、以客为先，用心做好每一项服务，致力为每一位会员打造安全、便捷、愉快的娱乐环境，让您玩得尽兴、玩得安心。',
  durnavoVerify: settings.licenceZh,
};
