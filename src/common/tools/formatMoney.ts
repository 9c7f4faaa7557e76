import Big from 'big.js';
import type { Amount } from '@/api/types';
import {
  grouped,
  groupedDecimal,
  leadingDecimal,
  toDecimal,
  toFixedBankers,
  toFixedNearest,
} from '@/core/decimals';
import { moneySettings, placesOf } from './moneySettings';

type Value = Amount | null | undefined;

/** The two patterns a site may name. Their texts are names, nobody takes them apart. */
const STANDARD = '￥0,000.00';
const THOUSANDS = '0,000.00d';

/** The site writes a million as "1,000.000". */
export const writesDong = (): boolean => moneySettings()._formatmoney === THOUSANDS;

interface Rounding {
  fixed: (magnitude: Big, places: number) => string;
  /** The whole amount for the pattern without decimals. */
  whole: (magnitude: Big) => string;
  /** Stands between the higher groups of three there; before the last group there is always a point. */
  separator: string;
}

const PLAIN: Rounding = {
  fixed: toFixedNearest,
  whole: (magnitude) => magnitude.toFixed(0, Big.roundDown),
  separator: ',',
};

const BANKERS: Rounding = {
  fixed: (magnitude, places) => toFixedBankers(magnitude.toFixed(), places),
  whole: (magnitude) => toFixedBankers(magnitude.toFixed(), 0),
  separator: '.',
};

function write(
  value: Value,
  places: number,
  fallback: string,
  withSign: boolean,
  rounding: Rounding,
): string {
  const { currencySign = '', _formatmoney } = moneySettings();
  const pattern = _formatmoney || fallback;
  const sign = withSign ? currencySign : '';
  if (value === null || value === undefined || value === 'null' || value === '') return '---';
  const leading = leadingDecimal(value);
  // A label passes through, a sum that could not be worked out must not show as "NaN".
  if (!leading) return typeof value === 'number' ? '---' : value;
  if (pattern !== STANDARD && pattern !== THOUSANDS) return '';
  if (leading.eq(0)) return pattern === STANDARD ? `${sign}0.00` : `0${sign}`;
  const amount = toDecimal(value);
  if (!amount) return String(value);
  const minus = amount.gt(0) ? '' : '-';
  if (pattern === STANDARD) return sign + minus + groupedDecimal(rounding.fixed(amount.abs(), places));
  const whole = rounding.whole(amount.abs());
  const thousands = grouped(whole.slice(0, -3), rounding.separator);
  return minus + (thousands ? `${thousands}.${whole.slice(-3)}` : whole) + sign;
}

/** Money in the site's format. What the site says about decimals goes before what the caller asks for. */
export function formatMoney(value: Value, places: unknown = 2, pattern = STANDARD, withSign = true): string {
  return write(value, placesOf(moneySettings()._formatprecision || places), pattern, withSign, PLAIN);
}

/**
 * The same for digital currency and diamonds: halves go to the even neighbour, and the decimals that the caller
 * asks for go before the site's.
 */
export function digiccyFormatMoney(
  value: Value,
  places?: unknown,
  pattern = STANDARD,
  withSign = true,
): string {
  const asked = places === 0 || places ? places : moneySettings()._formatprecision;
  return write(value, placesOf(asked), pattern, withSign, BANKERS);
}
