import type { Area } from '../Area';
import { builder } from '../builder';

export const rebate: Area<'rebate'> = {
  rebate: 'Daily Rebate',
  allEffectiveTransaction: 'ToLvalid bet',
  dayReceiveRakeBack: 'Today`s TOL rebate：',
  dayUnReceiveRakeBack: 'Amt to be returned：',
  lastTime: 'Last rebate time：',
  rakeBack: 'One key rebate',
  refresh: 'Refresh',
  record: 'rebate record',
  rebateDifferenceRecord: 'rebate different record',
  gameName: 'Game name',
  gameType: 'Game Type',
  rakeBackRatio: 'Rebate ratio',
  receiveRakeBack: 'Amt returned',
  stayBackMoney: 'Amt to be returned',
  effectiveTransaction: 'Valid bet amount',
  rakeBackTime: 'Rebate time',
  rakeBackDate: 'Rebate date：',
  search: 'Search',
  rakeBackCash: 'Rebate amt',
  cancel: 'Cancel',
  sure: 'Confirm claim',
  rebateHint: 'Rebate reminder',
  getSuccess: 'Gain success',
  refreshPrompt: 'Refresh reminder',
  gameFirm: 'Game maker',
  warmPrompt:
    'Remark: Daily rebate will tabulate valid bets amount of the day and automatically rebate to player at 0100 every day.',
  confirmTip: builder`As of ${0}, the amount of rebate you can receive is ${1}`,
};
