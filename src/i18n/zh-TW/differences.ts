import { type Differences, sportsInChinese, under } from '../Differences';

export const differences: Differences = {
  lacks: [
    ...sportsInChinese,
    'bettingRecord.diamond',
    ...under('common', 'update newVersionUpdated guestModel'),
    ...under('common', 'gameSourceNeedCodepushUpdate gameSourceNeedCodepushUpdated'),
    'container.securityCenter.pleaseOtherBank',
    ...under('deposit.deposit', 'myvelqa mydrusk velqa drusk velqaMoney velqaAddress buyVelqa buyDrusk'),
    ...under('deposit', 'deposit.diamondAmount fund.myWallet withdrawal.walletInfo.check'),
    ...under('deposit.bindBank.formList', 'pleaseEnterThe accountType submitTip'),
    'deposit.depositCenterContainer.velqaBalanceNotEnough',
    'deposit.depositCenterDetailContainer.depositChannel',
    ...under('error', '309 310'),
    'game.alreadyLoaded',
    ...under('home', 'game promote licensePlateReminder sponsor tutorial promoteBar'),
    ...under('home.loginPage', 'facebook google zalo'),
    ...under('home.sign', 'signReword tomorrowSign'),
    ...under('lineDetection', 'checkedLoading loading guestEnter formalAccount'),
    ...under('minePage', 'appVersion everyDaySignGetMoney'),
    ...under('settingPage', 'durnavoAboutUs durnavoContent1 durnavoContent2 durnavoContent3 durnavoVerify'),
    'transactionRecord.wallet',
  ],
  adds: ['info.program.letMeSayAFewWords'],
  empty: [
    'container.electronicGames.sports',
    ...under('deposit.withdrawal.WithdrawalCountedList', 'auditDepositMsg3 auditFavorableMsg3'),
  ],
  chinese: true,
};
