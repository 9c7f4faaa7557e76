import type { DepositRequest } from '@/api/deposit';
import type { Id } from '@/api/types';
import type { MoneyOrder } from '../order/MoneyOrder';
import type { DepositDiscounts } from './getDiscountsFn';
import type { OrderLines } from './orderLines';

/** What the member confirms, and what is then sent: the form may have changed by that time. */
export interface DepositQuote extends DepositDiscounts {
  cards: OrderLines[];
  request: DepositRequest;
}

/** What the confirmation shows, and how the member changes or leaves it. */
export const confirmationOf = (quote: DepositQuote, order: MoneyOrder<DepositQuote>) => ({
  cards: quote.cards,
  activityArray: quote.activityArray,
  activityId: quote.activityId,
  onActivityItemBtnClick: (activityId: Id) => order.amend({ ...quote, activityId }),
  onClose: () => order.amend(),
});
