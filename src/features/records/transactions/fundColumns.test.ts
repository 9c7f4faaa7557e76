/*
 * Checks text and colour of the lines in the amount cell, for money, coins and diamonds. No
 * language is loaded here, so the word for diamonds shows up as its key.
 */
import type { FundRecordRow } from '@/api/records';
import { FAILURE, INK, NEUTRAL, SUCCESS } from '../table/recordColours';
import { amountLines } from './fundColumns';

/**
 * The row is spread last, so a case can replace the type. The default 'deposit' is what puts the
 * plus before the coins.
 */
const amount = (row: Partial<FundRecordRow>) =>
  amountLines({ id: 1, createTime: 0, transactionType: 'deposit', ...row }).map(({ text, colour }) => [
    text,
    colour,
  ]);
const coins = { transactionWay: 'bitcoin_fast', bitAmount: '0.5', bankCode: 'BTC' };
const live = { walletType: 'live', transactionMoney: '100' };

// Two colour rules meet in the coin cases: 'lssuing' colours the coins SUCCESS by status, but
// their worth NEUTRAL by sign. The worth rounds half to even, so 10.125 gives 10.12.
it.each<[string, Partial<FundRecordRow>, unknown[]]>([
  ['money in the colour of its state', { transactionMoney: '-80', status: 'success' }, [['-80.00', SUCCESS]]],
  ['money in an unknown state', { transactionMoney: '80', status: 'new' }, [['80.00', INK]]],
  [
    'coins that came, with what they are worth to the even cent',
    { ...coins, transactionMoney: '10.125', status: 'lssuing' },
    [
      ['+0.5(BTC)', SUCCESS],
      ['10.12', NEUTRAL],
    ],
  ],
  [
    'coins that left',
    { ...coins, transactionType: 'withdrawals', transactionMoney: '-10', status: 'success' },
    [
      ['0.5(BTC)', SUCCESS],
      ['-10.00', FAILURE],
    ],
  ],
  [
    'coins without a worth',
    { ...coins, status: 'success' },
    [
      ['+0.5(BTC)', INK],
      ['---', SUCCESS],
    ],
  ],
  [
    'diamonds',
    { ...live, bitAmount: 'null', diamondValue: 1000, status: 'process' },
    [
      ['100.00', NEUTRAL],
      ['1000(view.local.bettingRecord.diamond)', NEUTRAL],
    ],
  ],
])('shows %s', (_, row, lines) => {
  expect(amount(row)).toEqual(lines);
});
