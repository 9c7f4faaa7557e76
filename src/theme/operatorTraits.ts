import { AppTheme } from './AppTheme';

/** What members of an operator find different beyond colours, sizes and pictures, which the palettes hold. */
export type OperatorTrait =
  /** Members watch live rooms and pay there with diamonds: another wallet, other names for money, a word before games. */
  | 'liveRooms'
  /** Some of its sites are sports sites, which the home data tells; each kind has its own pictures. */
  | 'sportsSites'
  /** A ball jumps in the lobby until the games have come. */
  | 'loadingBall'
  /** The daily sign-in has the pale picture. */
  | 'paleSignIn'
  /** The deposit page calls the balance the member's wallet. */
  | 'ownWalletName'
  /** The badge of a recommended deposit channel stands in its lower corner. */
  | 'lowBadges'
  /** Fields are written in the colour `COLOR_G`. */
  | 'ownFieldInk'
  /** The question after a payment stands on `MODAL_CONTENT_BG_COLOR`. */
  | 'ownPaymentCard'
  /** "About us" comes with the app, and shows whatever the site says. */
  | 'ownAboutPage'
  /** The hints on text messages don't name customer service. */
  | 'noSmsService'
  /** The buttons below the balances float over the page. */
  | 'floatingFunds'
  /** Android's pages draw over their header. */
  | 'flatHeader'
  /** Promotions don't say that there is more to read. */
  | 'plainPromotions'
  /** The VIP page shows what a member has paid in and bet when they ask for it. */
  | 'hiddenVipTotals'
  /** An iPhone's forms don't make room for the keyboard. */
  | 'fixedForms';

/** By a look's `TEMPLATE_NAME` or `APP_NAME`. A look that builds on another and keeps one of its names has its traits. */
export const operators: Record<string, readonly OperatorTrait[]> = {
  ko_ve: [
    'sportsSites',
    'loadingBall',
    'paleSignIn',
    'ownWalletName',
    'lowBadges',
    'ownFieldInk',
    'ownPaymentCard',
  ],
  live_stream: ['liveRooms'],
  durnavo: ['ownAboutPage', 'noSmsService'],
  halvinor: ['floatingFunds'],
  tolvanir: ['flatHeader', 'ownPaymentCard'],
  askorel: ['flatHeader'],
  ketrafo: ['plainPromotions'],
  nimbaro: ['hiddenVipTotals'],
  emberlo: ['fixedForms'],
  'neon_electronic-vip': ['ownPaymentCard'],
  'rizevi-vip': ['ownPaymentCard'],
};

const own = [AppTheme.TEMPLATE_NAME, AppTheme.APP_NAME].flatMap((name) => operators[name ?? ''] ?? []);

export const operatorHas = (trait: OperatorTrait): boolean => own.includes(trait);
