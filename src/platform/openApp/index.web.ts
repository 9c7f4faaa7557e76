import paymentApps from './paymentApps.json';
import type { PaymentApp } from './types';

export type { PaymentApp };

const PATIENCE = 1500;

/** A browser doesn't tell whether an app took the link: the page going to the background does. */
export async function openApp(app: PaymentApp): Promise<boolean> {
  // These apps live on phones; a desktop browser would only complain about the link.
  if (!matchMedia('(pointer: coarse)').matches) return false;
  location.href = paymentApps[app].scheme;
  await new Promise((done) => setTimeout(done, PATIENCE));
  return document.hidden;
}
