import type { Area } from '../Area';

export const bettingRecord: Area<'bettingRecord'> = {
  betsDate: 'Betting Date',
  bettingNumber: 'Betting amount',
  bettingRecord: 'Bet Record',
  bettingRecordDetails: 'Bet Record Details',
  bettingSeveral: 'No. of Bets：',
  bettingTime: 'Betting time',
  cancelOrder: 'Cancel order',
  combined: 'Total：',
  gameName: 'Game name',
  loading: 'loading...',
  noRelevantDataAreAvailable: 'No relevant data record',
  noSettlement: 'Unsettled',
  orderSettle: 'Settled',
  search: 'Search',
  sendBonuses: 'Payout bonus',
  sendColor: 'Payout',
  status: 'Status',
  totalHandle: 'TOL bet amount',
  validBetAmount: 'Valid Bet AMT：',
};
