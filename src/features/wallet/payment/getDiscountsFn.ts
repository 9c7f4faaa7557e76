import type { DepositOffer, DepositSales } from '@/api/deposit';
import type { Amount, Id } from '@/api/types';
import type { createStep } from '@/core/createStep';
import { recordsIn } from '@/core/http/read';
import type { ApiEnvelope } from '@/core/http/types';

/** What the site says a deposit will bring, and the offer that the member takes with it. */
export interface DepositDiscounts {
  activityArray: DepositOffer[];
  /** "" for none. */
  activityId: Id;
  /** 0 or more is given back, less is charged. */
  serviceCharge: Amount;
  arrivalAmount?: Amount;
}

/** Asks for offers, fee and arrival. Without an answer that says so, the member has been told why. */
export async function getDiscountsFn(
  step: ReturnType<typeof createStep>,
  ask: () => Promise<ApiEnvelope<DepositSales> | undefined>,
): Promise<DepositDiscounts | undefined> {
  const answer = await step(ask);
  if (!answer) return undefined;
  const { sales, fee, arrivalAmount } = answer.data ?? {};
  const activityArray = recordsIn(sales);
  return {
    activityArray,
    activityId: activityArray[0]?.id ?? '',
    serviceCharge: fee || 0,
    arrivalAmount: arrivalAmount === '' ? undefined : arrivalAmount,
  };
}
