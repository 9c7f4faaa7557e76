/*
 * Holds the Japanese wording of the settings screen and the texts about the operator, one of which
 * comes from the platform settings.
 */
import { settings } from '@/platform/settings';

/**
 * settings.licenceEn is read once, when this module is evaluated. A licence set later does not
 * reach durnavoVerify.
 */
export const settingPage = {
  setUp: '設定',
  aboutUs: '会社概要',
  registrationTerms: '登録規約',
  logOut: 'ログアウト',
  knocks: 'ロック画面パターン',
  voice: 'サウンド',
  push: 'プッシュ通知',
  checkVersion: 'バージョン確認',
  alreadyNew: '既に最新バージョンです',
  findNewUseVersion: '使用可能な新バージョンを見つける',
  durnavoAboutUs: 'DURNAVOについて',
  durnavoContent1:
    'DURNAVOは急成長を続けるアジア最大級のオンラインカジノで、スロット、フィッシュゲーム、ライブカジノ、スポーツ、eスポーツなど多彩なゲームをお届けします。',
  durnavoContent2:
    'DURNAVOは信頼ある複数のゲームプロバイダーと技術提携し、高品質な共同プラットフォームを提供するとともに、ライセンスを発行する政府の賭博規定を厳守しています。',
  durnavoContent3:
    'DURNAVOはこれからも革新を続け、質の高いサービス、商品、エンターテインメントをお届けすることをお約束します。',
  durnavoVerify: settings.licenceEn,
};
