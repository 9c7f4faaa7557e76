/*
 * Records by dotted path where the Traditional Chinese texts differ: which are lacking, which are
 * added and which are empty.
 */
import { type Differences, gapsOfMost, under } from '../Differences';

/**
 * under gets a path and names parted by spaces, so one call covers several keys below the same
 * path; spreading keeps each list flat.
 */
export const differences: Differences = {
  lacks: [
    ...gapsOfMost,
    ...under('deposit.bindBank.formList', 'pleaseEnterThe accountType submitTip'),
    'deposit.depositCenterDetailContainer.depositChannel',
    'game.alreadyLoaded',
    ...under('home', 'promote promoteBar'),
    ...under('settingPage', 'durnavoAboutUs durnavoContent1 durnavoContent2 durnavoContent3 durnavoVerify'),
  ],
  adds: ['info.program.letMeSayAFewWords'],
  empty: [
    'container.electronicGames.sports',
    ...under('deposit.withdrawal.WithdrawalCountedList', 'auditDepositMsg3 auditFavorableMsg3'),
  ],
  chinese: true,
};
