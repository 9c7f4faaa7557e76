/*
 * Tells whether the site's money is CNY or INR, asking moneySettings anew on each call.
 */
import { moneySettings } from './moneySettings';

export const isCNY = (): boolean => moneySettings().currencyCode === 'CNY';
export const isINR = (): boolean => moneySettings().currencyCode === 'INR';
