import { useEffect, useState } from 'react';
import { beginOrder } from '@/store/orderUnderWay';
import { MoneyOrder, type OrderState } from './MoneyOrder';

/** The order of a form, and where it stands. */
export function useMoneyOrder<Quote>(): [OrderState<Quote>, MoneyOrder<Quote>] {
  const [state, setState] = useState<OrderState<Quote>>({ phase: 'filling' });
  const [order] = useState(() => new MoneyOrder<Quote>(setState));
  // Once it is sent, the order itself sees to that: its page may have gone by then.
  const isConfirming = state.phase === 'confirming';
  useEffect(() => (isConfirming ? beginOrder() : undefined), [isConfirming]);
  return [state, order];
}
