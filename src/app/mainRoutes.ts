import type { MainRoutes } from '@/core/navigation/routes';

type Group = readonly (keyof MainRoutes)[];

/** The main stack's routes by the feature that owns them. */
export const mainRoutes = {
  shell: ['drawer'],
  account: ['login', 'register', 'forgetPassword', 'accountName', 'forgetSms', 'forgetPasswordReset'],
  mine: [
    'shareFriend',
    'sharing',
    'settingPage',
    'bettingRecordPage',
    'transactionRecordPage',
    'helpCenter',
    'inbox',
    'helpCenterCategory',
    'helpCenterDetails',
    'securityCenter',
    'myCollection',
    'settingGesture',
    'announcement',
    'vipPage',
    'BtcPageView',
    'Rebate',
    'RakeBackRecord',
    'PromotionPage',
    'BindUsdtView',
    'applyDiscount',
    'Task',
    'GiftPackExchange',
    'BindJackpotApply',
    'Roulette',
  ],
  deposit: ['depositDetail', 'bindBankCard', 'setSecurityPwd', 'audit', 'rechargeCenter', 'jumpWebview'],
  promotion: [
    'promotionDetails',
    'promotionActivity',
    'task',
    'giftPackExchange',
    'bindJackpotApply',
    'roulette',
  ],
  homepage: ['confirmGesture', 'forgetGesture', 'openLink', 'customerServicePage'],
  electronicGame: ['electronicGame', 'enterGame', 'recommendGame'],
  info: ['professor', 'program', 'informationDetails', 'allGods', 'mainAnchor', 'moreAnchor'],
} as const satisfies Record<string, Group>;
