import type { DepositQuoteRequest, DepositRequest } from '@/api/deposit';
import { accMul } from '@/common/tools/products';
import { toFixedBankers } from '@/core/decimals';
import type { DepositDetailParams } from '@/core/navigation/routes';
import type { DepositState } from '@/store/slices/depositReducer';
import { readWorth } from '../payment/coinWorth';
import { isAtBank, type PayerForm } from '../payment/depositDetailTools';
import { isDigitalCurrency } from '../recharge/depositTerms';

/** A deposit that is paid by hand, as the member has filled it in. */
export interface HandPayment extends DepositDetailParams {
  deposit: DepositState;
  form: PayerForm;
}

/** What is paid, in money with two decimals. */
export function moneyOf({ deposit, amount, digiccyBalance }: Omit<HandPayment, 'form'>): string {
  return toFixedBankers(isDigitalCurrency(deposit) ? readWorth(digiccyBalance) : amount, 2);
}

/** How many diamonds it buys; nothing where it buys none. */
export function diamondsOf(payment: Omit<HandPayment, 'form'>): string | undefined {
  const { deposit, walletType, amount, digiccyBalance, diamondRate = 1 } = payment;
  if (walletType !== 'liveWallet') return undefined;
  // Rounding the money first would cost the member some.
  const money = isDigitalCurrency(deposit) ? readWorth(digiccyBalance) : amount;
  return toFixedBankers(accMul(money, diamondRate), 0);
}

const coinFields = ({ deposit, amount, form }: HandPayment) =>
  isDigitalCurrency(deposit) && {
    'result.bitAmount': amount,
    'result.bankOrder': form['result.txid'] ?? '',
  };

/** Asks what the deposit would bring. */
export function quoteRequest(payment: HandPayment): DepositQuoteRequest {
  const { deposit, form, walletType } = payment;
  const { depositWay, searchId } = deposit.depositMethodItem;
  return {
    walletType,
    ...form,
    ...coinFields(payment),
    'result.rechargeAmount': moneyOf(payment),
    depositWay,
    account: searchId,
    ...(walletType === 'liveWallet' && { 'result.walletType': walletType }),
  };
}

/** Places it; the offer comes with the member's word. */
export function depositRequest(payment: HandPayment): DepositRequest {
  const { deposit, form, walletType } = payment;
  const { depositChannelItem, depositMethodItem } = deposit;
  const { searchId, rechargeType, depositWay } = depositMethodItem;
  const kinds = { company: rechargeType, counter: form['result.payerSaveType'] };
  const { code } = depositChannelItem;
  return {
    'result.walletType': walletType,
    'result.rechargeAmount': moneyOf(payment),
    'result.rechargeType': isAtBank(code) ? kinds[code as keyof typeof kinds] : depositWay,
    account: searchId,
    ...form,
    ...coinFields(payment),
    ...(walletType === 'liveWallet' && { 'result.diamondValue': diamondsOf(payment) }),
  };
}
