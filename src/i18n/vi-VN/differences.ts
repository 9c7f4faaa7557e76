/*
 * Records by dotted path where the Vietnamese pack departs from the expected texts: those it
 * lacks, those it adds and those it leaves empty.
 */
import { type Differences, gapsOfMost, under } from '../Differences';

/**
 * `gapsOfMost` brings in a shared list of gaps, and the paths after it are this pack's own.
 * Changing that list therefore changes what is recorded here as well. When a text such as
 * `home.transfer` is added to the pack, its name has to leave `lacks`, or the record no longer
 * holds.
 */
export const differences: Differences = {
  lacks: [
    ...gapsOfMost,
    ...under('deposit.deposit', 'viewDepositTutorial depositTutorial'),
    'deposit.deposit.depositDetail.liveDepositDigiccySuccessDec',
    'deposit.fund.liveStreamBalance',
    'deposit.withdrawal.walletInfo.liveStreamIntoWallet',
    ...under(
      'deposit.bindBank.formList',
      'otherBank pleaseOtherBank enterBankCode bankCode email enterEmail',
    ),
    'game.alreadyLoaded',
    ...under('home', 'transfer promote promoteBar'),
    'home.rightSidebar.guestPlayer',
    ...under('promotion.promotions.typeDecs', 'firstDeposit secondDeposit thirdDeposit'),
    ...under('promotion.bindJackpotApply', 'PleaseEnterAMobileNumber EnterPhoneNo'),
    'registerPage.starRemind',
    ...under(
      'securityCenter',
      'bankCode pleaseBankCode bindUsdt myUsdtNum idCardType idCard enterIdCard email enterEmail',
    ),
    ...under('settingPage', 'durnavoAboutUs durnavoContent1 durnavoContent2 durnavoContent3 durnavoVerify'),
  ],
  adds: ['info.program.letMeSayAFewWords'],
  empty: [
    'container.electronicGames.sports',
    ...under('deposit.withdrawal.WithdrawalCountedList', 'auditDepositMsg3 auditFavorableMsg3'),
  ],
};
