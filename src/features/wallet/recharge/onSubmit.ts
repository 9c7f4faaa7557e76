import { toDecimal, toFixedBankers } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import type { DepositDetailParams } from '@/core/navigation/routes';
import { writeWorth } from '../payment/coinWorth';
import { decimalPlaces } from './decimalPlaces';
import type { DepositTerms } from './depositTerms';
import { type DepositEntry, validateAmount } from './validateAmount';

/** Where a filled-in form leads. */
export type DepositStep =
  /** Nowhere yet, and the member reads why. */
  | { kind: 'fault'; message: string }
  /** To the offers and fees for a sum of money, and from there to the payment page. */
  | { kind: 'quote'; money: string }
  /** To the account that the member pays to by hand. */
  | { kind: 'detail'; params: DepositDetailParams };

/** The sum in money that an amount stands for, with two decimals. */
export function moneyOf({ inputMoney, randomNum }: DepositEntry, terms: DepositTerms): string {
  const amount = toDecimal(inputMoney)
    ?.div(terms.inDiamonds ? terms.diamondRate : 1)
    .plus(terms.hasAddOn ? randomNum : 0);
  return toFixedBankers(amount?.toFixed() ?? '', 2);
}

export function onSubmit(
  entry: DepositEntry,
  terms: DepositTerms,
  currencyCode: string | undefined,
  isTabBar: boolean,
): DepositStep {
  const message =
    validateAmount(entry, terms) ??
    (terms.needsCode && !/^\d{12,20}$/.test(entry.authorizationCode)
      ? t('view.local.deposit.deposit.authorizationCodeTips')
      : undefined);
  if (message) return { kind: 'fault', message };
  const money = moneyOf(entry, terms);
  if (terms.isByLink) return { kind: 'quote', money };

  const { walletType, diamondRate, isCoin, inCoins, coinRate } = terms;
  const worth = decimalPlaces({ value: entry.inputMoney, digiccyExchangeRate: coinRate });
  return {
    kind: 'detail',
    params: {
      walletType,
      diamondRate,
      isTabBar,
      amount: isCoin ? entry.inputMoney : money,
      // Diamonds are counted from the exact worth.
      digiccyBalance: inCoins && walletType === 'liveWallet' ? worth : writeWorth(worth, currencyCode),
    },
  };
}
