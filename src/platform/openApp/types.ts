import type paymentApps from './paymentApps.json';

/** The payment apps that a deposit may ask for. iOS finds only those whose schemes the build declares. */
export type PaymentApp = keyof typeof paymentApps;
