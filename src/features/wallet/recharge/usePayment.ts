import { useState } from 'react';
import type { PaymentLink } from '@/api/deposit';
import { createStep } from '@/core/createStep';
import { LMSiteInfo } from '@/core/line/currentLine';
import { device } from '@/platform/device';
import type { DepositState } from '@/store/slices/depositReducer';
import { useDepositController } from '../deposit/DepositContext';
import { useMoneyOrder } from '../order/useMoneyOrder';
import { reopenDeposit, returnToSender } from '../payment/afterDeposit';
import { depositPlaced } from '../payment/depositPlaced';
import { confirmationOf, type DepositQuote } from '../payment/depositQuote';
import { getDiscountsFn } from '../payment/getDiscountsFn';
import { moneyLines } from '../payment/orderLines';
import { type DepositTerms, isOwnCoin, type WalletType } from './depositTerms';
import type { PaymentDialogsProps } from './PaymentDialogs';
import { paymentRequest } from './paymentRequest';
import type { DepositEntry } from './validateAmount';

/** A filled-in form, with what the site offered when it was sent. */
interface Filled {
  deposit: DepositState;
  terms: DepositTerms;
  entry: DepositEntry;
  money: string;
}

/** The way of a deposit that is paid on a page of its own: offers, the member's word, the page. */
export function usePayment(walletType: WalletType, clear: () => void) {
  const {
    depositReducer,
    user,
    getDiscounts,
    getDepositOriginOnlinePay,
    getVelqaPlayerBalance,
    setSaveProblemCollection,
  } = useDepositController();
  const [state, order] = useMoneyOrder<DepositQuote>();
  const [step] = useState(createStep);
  const [payment, setPayment] = useState<PaymentLink>();

  const ask = ({ deposit, terms, entry, money }: Filled) =>
    order.ask(async () => {
      const { depositMethodItem: method } = deposit;
      const discounts = await getDiscountsFn(step, () =>
        getDiscounts({
          'result.rechargeAmount': money,
          depositWay: method.depositWay,
          account: method.searchId,
          ...(walletType === 'liveWallet' && { 'result.walletType': walletType }),
        }),
      );
      const diamonds = terms.inDiamonds ? entry.inputMoney : undefined;
      return (
        discounts && {
          ...discounts,
          cards: moneyLines({ ...discounts, method, money, diamonds, isCoin: terms.isCoin }),
          request: paymentRequest(deposit, terms, entry, money),
        }
      );
    });

  const confirm = async () => {
    const isTakenAtOnce = isOwnCoin(depositReducer);
    const { id } = depositReducer.depositMethodItem;
    const countCoins = () => {
      if (!isTakenAtOnce || id === undefined) return;
      void getVelqaPlayerBalance({ username: user.username, 'result.Id': id });
    };
    const answer = await order.send(
      ({ request, activityId }) => getDepositOriginOnlinePay({ ...request, activityId }),
      {
        accepts: ({ code, data }) => code === '0' && (isTakenAtOnce || Boolean(data?.payLink)),
        refusal: ({ data }) => data?.message,
        onUnknown: countCoins,
      },
    );
    if (!answer) return;
    if (!isTakenAtOnce) return setPayment(answer.data);
    countCoins();
    await depositPlaced(walletType);
    reopenDeposit();
  };

  const report = (transactionNo: string, reason: string) =>
    setSaveProblemCollection({
      transactionNo,
      reason,
      type: device.platform,
      siteId: LMSiteInfo().sid ?? '',
    });
  const endPayment = () => {
    setPayment(undefined);
    clear();
  };
  const onPaid = () => {
    endPayment();
    void returnToSender();
  };
  let dialogs: PaymentDialogsProps | undefined;
  if (payment) {
    const questions = depositReducer.depositMethodData.questionArray;
    dialogs = { payment: { payment, questions, report, onPaid }, onClose: endPayment };
  } else if ('quote' in state) {
    const { onClose, ...quote } = confirmationOf(state.quote, order);
    dialogs = { confirmation: { ...quote, walletType, onDepositChange: () => void confirm() }, onClose };
  }
  return { dialogs, ask };
}
