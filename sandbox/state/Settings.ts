import type { CurrencyCode } from '../content/currencies.ts';

/** `slider` and `words` are puzzles; a site without them asks for the code of a picture when there is doubt. */
export type PuzzleKind = 'none' | 'slider' | 'words';

/** What an operator would set for the site. The page /sandbox changes it, and so may a test. */
export interface Settings {
  currency: CurrencyCode;
  loginPuzzle: PuzzleKind;
  registerPuzzle: PuzzleKind;
  /** Which form a newcomer fills in. */
  registerForm: 'short' | 'long';
  /** Phone numbers are confirmed by a text message. */
  textMessages: boolean;
  socialSignIn: boolean;
  /** A member is paid out to one account of any kind, not to one of each. */
  singlePayoutAccount: boolean;
  bankBranch: boolean;
  /** Each change of the security password asks for the code of a picture. */
  securityCode: boolean;
  /** The look of the red packet that is running. */
  redPacket: 'none' | 'redbag01' | 'redbag02';
  /** "sport" changes the name of the site's own coins. */
  category: 'casino' | 'sport';
  /** Nobody pays in before a card is bound. */
  cardBeforeDeposit: boolean;
  /** Receiving accounts show by a code; customer service tells the rest. */
  hiddenAccounts: boolean;
  /** Money goes to other accounts than before; the old ones are given up. */
  newAccounts: boolean;
  /** Fast recharge opens inside the app. */
  fastInApp: boolean;
  /** Whether there is a newer app for phones, and whether older ones still do. */
  newVersion: 'none' | 'may' | 'must';
  /** The advertisement at the start, and the adverts and notices that pop up over the lobby. */
  greetings: boolean;
}

export const defaultSettings = (): Settings => ({
  currency: 'CNY',
  loginPuzzle: 'none',
  registerPuzzle: 'slider',
  registerForm: 'short',
  textMessages: true,
  socialSignIn: true,
  singlePayoutAccount: false,
  bankBranch: true,
  securityCode: false,
  redPacket: 'redbag01',
  category: 'casino',
  cardBeforeDeposit: false,
  hiddenAccounts: false,
  newAccounts: false,
  fastInApp: true,
  newVersion: 'none',
  greetings: true,
});

/** The long form ends with the code of a picture, which is proof enough. */
export const puzzleOfRegistering = ({ registerForm, registerPuzzle }: Settings): PuzzleKind =>
  registerForm === 'long' ? 'none' : registerPuzzle;
