import type Big from 'big.js';
import { toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { limitsText } from '../order/limitsText';
import type { DepositTerms } from './depositTerms';

/** What the member has filled in. */
export interface DepositEntry {
  /** What stands in the field of the amount. */
  typedMoney: string;
  /** What it says, in plain digits; "" while that can't be told. Money, diamonds or coins; see `DepositTerms`. */
  inputMoney: string;
  /** Comes on top where the terms say so. */
  randomNum: string;
  /** The chosen bank's value, "" for none. */
  selectBankName: string;
  authorizationCode: string;
}

const text = <
  Name extends
    | 'velqaBalanceNotEnough'
    | 'enterErrorDecimal'
    | 'enterDepositAmount'
    | 'enterCorrectAmountFormat'
    | 'enter'
    | 'selectBank'
    | 'enterAgain',
>(
  name: Name,
) => t(`view.local.deposit.depositCenterContainer.${name}`);

/** The first thing that is wrong with an amount, in the words that the member reads; nothing when it can be paid. */
export function validateAmount(entry: DepositEntry, terms: DepositTerms): string | undefined {
  const { typedMoney, inputMoney, randomNum, selectBankName } = entry;
  const { coinsLeft, coinScale, least, most } = terms;
  const amount = toDecimal(inputMoney);
  const isWithin = (sum: Big) =>
    (least === undefined || sum.gte(least)) && (most === undefined || sum.lte(most));

  if (typedMoney && !inputMoney) return text('enterCorrectAmountFormat');
  if (coinsLeft !== undefined && amount?.gt(toDecimal(coinsLeft) ?? 0)) return text('velqaBalanceNotEnough');
  if (coinScale !== undefined && (inputMoney.split('.')[1]?.length ?? 0) > coinScale) {
    return text('enterErrorDecimal')(coinScale);
  }
  if (!inputMoney || inputMoney === '0') return text('enterDepositAmount');
  const isFraction = inputMoney.startsWith('0.');
  if (!amount || amount.eq(0) || (isFraction && !terms.isCoin)) {
    return text('enterCorrectAmountFormat');
  }
  if (terms.inDiamonds && !amount.eq(amount.round(0, 0))) return text('enterCorrectAmountFormat');
  if (!isWithin(amount)) return `${text('enter')}${limitsText(least, most)}`;
  if (terms.needsBank && !selectBankName) return text('selectBank');
  if (terms.hasAddOn && !isWithin(amount.plus(randomNum))) return text('enterAgain');
  return undefined;
}
