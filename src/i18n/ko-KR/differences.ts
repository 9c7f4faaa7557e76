/*
 * Lists where the Korean texts knowingly part from those of zh-CN. packFaults reads the lists and
 * objects both to an unlisted difference and to an entry that no longer holds.
 */
import { type Differences, gapsOfMost, under } from '../Differences';

/**
 * A path also covers all keys below it, and keys of the local texts go without a prefix. With no
 * chinese list, any Han character in this language's files is reported.
 */
export const differences: Differences = {
  lacks: [
    ...gapsOfMost,
    'deposit.deposit.depositDetail.liveDepositDigiccySuccessDec',
    'deposit.fund.liveStreamBalance',
    'deposit.withdrawal.walletInfo.liveStreamIntoWallet',
    ...under('deposit.bindBank.formList', 'email enterEmail'),
    'game.alreadyLoaded',
    ...under('home', 'transfer promote promoteBar'),
    'home.rightSidebar.guestPlayer',
    ...under('promotion.promotions.typeDecs', 'firstDeposit secondDeposit thirdDeposit'),
    ...under('rebate', 'rebateDifferenceRecord gameFirm'),
    'registerPage.starRemind',
    ...under('securityCenter', 'idCardType idCard enterIdCard email enterEmail'),
    ...under('settingPage', 'durnavoAboutUs durnavoContent1 durnavoContent2 durnavoContent3 durnavoVerify'),
  ],
  adds: ['info.program.letMeSayAFewWords'],
  empty: ['container.electronicGames.sports'],
};
