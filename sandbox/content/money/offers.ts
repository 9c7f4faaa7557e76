import { type Cents, shareOf } from '../../state/money.ts';
import { type CurrencyCode, currencies, type Texts } from '../currencies.ts';

interface Offer {
  id: string;
  name: Texts;
  /** Thousandths of the deposit, up to `most`. */
  gives: number;
  /** In cents of a yuan. */
  least: Cents;
  most: Cents;
  /** How often deposit and bonus must be bet. */
  times: number;
  firstOnly?: true;
}

/** Coins that are sent by hand bring it by themselves: the app names no offer for them. */
export const ON_EVERY_DEPOSIT = '5102';

const OFFERS: Offer[] = [
  {
    id: '5101',
    name: ['首存送 50%', '50% on your first deposit'],
    gives: 500,
    least: 10_000,
    most: 88_800,
    times: 15,
    firstOnly: true,
  },
  {
    id: ON_EVERY_DEPOSIT,
    name: ['笔笔存送 2%', '2% on every deposit'],
    gives: 20,
    least: 0,
    most: 50_000,
    times: 3,
  },
  {
    id: '5103',
    name: ['大额存款礼金', 'A bonus on large deposits'],
    gives: 1000,
    least: 500_000,
    most: 18_800,
    times: 8,
  },
];

export interface GivenOffer {
  id: string;
  name: Texts;
  bonus: Cents;
  /** What must be bet before the bonus is the member's. */
  audit: Cents;
}

/** What a deposit of this size may bring on top. */
export const offersFor = (sum: Cents, currency: CurrencyCode, isFirst: boolean): GivenOffer[] => {
  const { worth } = currencies[currency];
  return OFFERS.filter(({ least, firstOnly }) => sum >= least * worth && (isFirst || !firstOnly)).map(
    ({ id, name, gives, most, times }) => {
      const bonus = Math.min(shareOf(sum, gives), most * worth);
      return { id, name, bonus, audit: (sum + bonus) * times };
    },
  );
};
