import { runtime } from '@/core/runtime';
import type { AppStore } from '@/store/createReduxStore';
import type { SiteConfig } from '@/store/slices/config';

type MoneySettings = Pick<SiteConfig, 'currencySign' | 'currencyCode' | '_formatmoney' | '_formatprecision'>;

/** How the site shows money; asked at each use, so that new settings count at once. */
export function moneySettings(): Partial<MoneySettings> {
  const store = runtime.CurrentStore as AppStore | undefined;
  return store?.getState().config ?? {};
}

/** How many decimals a caller or a setting asks for; 2 when it says nothing readable. */
export function placesOf(asked: unknown): number {
  const places = Math.abs(Math.trunc(Number(asked)));
  return Number.isNaN(places) ? 2 : Math.min(places, 100);
}
