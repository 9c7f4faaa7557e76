import { thirdApps } from '../thirdApp';
import paymentApps from './paymentApps.json';
import type { PaymentApp } from './types';

export type { PaymentApp };

/** Brings another app up; false when the phone doesn't have it. */
export function openApp(app: PaymentApp): Promise<boolean> {
  return thirdApps.open(paymentApps[app].scheme);
}
