import { type Differences, gapsOfMost, under } from '../Differences';

export const differences: Differences = {
  lacks: [
    ...gapsOfMost,
    'deposit.deposit.depositDetail.liveDepositDigiccySuccessDec',
    'deposit.fund.liveStreamBalance',
    'deposit.withdrawal.walletInfo.liveStreamIntoWallet',
    ...under('deposit.bindBank.formList', 'otherBank pleaseOtherBank enterBankCode bankCode'),
    'game.alreadyLoaded',
    'home.rightSidebar.guestPlayer',
    ...under('promotion.promotions.typeDecs', 'firstDeposit secondDeposit thirdDeposit'),
    ...under('promotion.bindJackpotApply', 'PleaseEnterAMobileNumber EnterPhoneNo'),
    'registerPage.starRemind',
  ],
  adds: [
    'info.program.letMeSayAFewWords',
    ...under('container.allPersonRecommendV2', 'reward referralBonuses'),
    ...under('home', 'remain switch switchLang switchText remainText questionText'),
    ...under('home.leftSidebar', 'deposit fund withdrawal preferential vip my sorryLoadTimedOut'),
    ...under('home.leftSidebar', 'pleaseClickRetry retry requestParameterError requestedAddressNotExist'),
    ...under('home.leftSidebar', 'serviceExceptions connectionException connectionTimeout'),
    ...under('home.leftSidebar', 'returnOldVersion licensePlateReminder'),
    'securityCenter.usdtProtocol',
  ],
  empty: ['container.electronicGames.sports'],
};
