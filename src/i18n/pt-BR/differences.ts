/*
 * Records by dotted path where this pack departs from the expected texts; `under` takes a shared
 * path and the space-separated names below it.
 */
import { type Differences, under } from '../Differences';

export const differences: Differences = {
  lacks: [
    ...under('deposit.bindBank.formList', 'email enterEmail'),
    ...under('securityCenter', 'idCardType idCard enterIdCard email enterEmail'),
  ],
  empty: ['container.electronicGames.sports'],
  silent: [
    'deposit.withdrawal.WithdrawalCenter.digiccyToast',
    ...under('securityCenter', 'protocol address'),
  ],
};
