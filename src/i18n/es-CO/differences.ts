import { type Differences, under } from '../Differences';

export const differences: Differences = {
  lacks: [
    'info',
    'common.sysAnnInfo',
    'deposit.deposit.digiccyLabel',
    ...under('deposit.audit.depiction', 'example betDepiction betGoal'),
    ...under('home', 'promote promoteBar'),
    'lineDetection.error.checkDo',
    'nationalPromotion.invitedPlayersV2',
    ...under('rebate', 'rebateDifferenceRecord gameFirm'),
    ...under('securityCenter', 'selectBank pleaseBankName'),
  ],
  empty: [
    'container.electronicGames.sports',
    ...under('deposit.withdrawal.WithdrawalCountedList', 'auditDepositMsg3 auditFavorableMsg3'),
  ],
};
