import { type Differences, sportsInChinese, under } from '../Differences';

export const differences: Differences = {
  lacks: [
    ...sportsInChinese,
    'bettingRecord.diamond',
    ...under('common', 'update newVersionUpdated guestModel'),
    ...under('common', 'gameSourceNeedCodepushUpdate gameSourceNeedCodepushUpdated'),
    'container.securityCenter.pleaseOtherBank',
    ...under(
      'deposit.deposit',
      'myvelqa mydrusk velqa drusk velqaMoney velqaAddress buyVelqa buyDrusk diamondAmount',
    ),
    'deposit.deposit.depositDetail.liveDepositDigiccySuccessDec',
    ...under('deposit.fund', 'liveStreamBalance myWallet'),
    ...under('deposit.withdrawal.walletInfo', 'liveStreamIntoWallet check'),
    ...under('deposit.bindBank.formList', 'email enterEmail'),
    'deposit.depositCenterContainer.velqaBalanceNotEnough',
    ...under('error', '309 310'),
    ...under('home', 'game transfer promote licensePlateReminder sponsor tutorial promoteBar'),
    'home.rightSidebar.guestPlayer',
    ...under('home.loginPage', 'facebook google zalo'),
    ...under('home.sign', 'signReword tomorrowSign'),
    ...under('lineDetection', 'checkedLoading loading guestEnter formalAccount'),
    ...under('minePage', 'appVersion everyDaySignGetMoney'),
    ...under('rebate', 'rebateDifferenceRecord gameFirm'),
    'registerPage.starRemind',
    ...under('securityCenter', 'idCardType idCard enterIdCard email enterEmail'),
    ...under('settingPage', 'durnavoAboutUs durnavoContent1 durnavoContent2 durnavoContent3 durnavoVerify'),
    'transactionRecord.wallet',
  ],
  adds: [
    'info.program.letMeSayAFewWords',
    ...under('home', 'remain switch switchLang switchText remainText questionText'),
  ],
  empty: [
    'container.electronicGames.sports',
    'deposit.withdrawal.WithdrawalCountedList.auditMsg',
    'mySharePage.yuan',
    'securityCenter.youCanStillTry',
  ],
  chinese: ['复制后，可分享到社交软件！'],
};
