import { type Differences, gapsOfMost, under } from '../Differences';

export const differences: Differences = {
  lacks: [
    ...gapsOfMost,
    'deposit.deposit.depositDetail.liveDepositDigiccySuccessDec',
    'deposit.fund.liveStreamBalance',
    'deposit.withdrawal.walletInfo.liveStreamIntoWallet',
    ...under('deposit.bindBank.formList', 'email enterEmail'),
    ...under('home', 'transfer promote promoteBar'),
    'home.rightSidebar.guestPlayer',
    ...under('rebate', 'rebateDifferenceRecord gameFirm'),
    'registerPage.starRemind',
    ...under('securityCenter', 'idCardType idCard enterIdCard email enterEmail'),
    ...under('settingPage', 'durnavoAboutUs durnavoContent1 durnavoContent2 durnavoContent3 durnavoVerify'),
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
