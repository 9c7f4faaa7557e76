import type { DepositRequest } from '@/api/deposit';
import { toFixedBankers } from '@/core/decimals';
import type { DepositState } from '@/store/slices/depositReducer';
import type { DepositTerms } from './depositTerms';
import type { DepositEntry } from './validateAmount';

/** Places a deposit that is paid on a page of its own; the offer comes with the member's word. */
export function paymentRequest(
  { depositMethodItem, depositMethodData, isOnline }: DepositState,
  { walletType, inDiamonds }: DepositTerms,
  { inputMoney, selectBankName, authorizationCode }: DepositEntry,
  money: string,
): DepositRequest {
  const bank = depositMethodData.arrayList?.find(({ value }) => value === selectBankName);
  return {
    ...(inDiamonds && { 'result.diamondValue': toFixedBankers(inputMoney, 0) }),
    'result.rechargeAmount': money,
    'result.rechargeType': depositMethodItem.depositWay,
    'result.walletType': walletType,
    account: depositMethodItem.searchId,
    ...(isOnline
      ? { 'result.payerBank': bank?.bankCode ?? '' }
      : { 'result.payerBankcard': authorizationCode }),
  };
}
