import { openLogin, openLoginDialog } from '@/core/navigation/entrance';

export type Launcher = 'home' | 'lobby' | 'recommended' | 'favourites';

export interface LaunchProfile {
  /** How a visitor is asked to sign in; without it, the server says so. */
  signIn?: () => void;
  /** Visitors may play free-try games. */
  freeTry?: boolean;
  /** Whose games are announced to convert the currency. */
  ratioTip: 'all' | 'paid' | 'none';
  /** Asks how much money to take along, on sites that have it so. */
  amountPrompt: boolean;
  /** Uses the page that signs the member in to a game. */
  loginPage: boolean;
  /** Offers the provider's own app. */
  ownApp: boolean;
  /** How the server's words about a closed game are shown. */
  tone: 'success' | 'error';
}

export const launchProfiles: Record<Launcher, LaunchProfile> = {
  home: {
    signIn: openLoginDialog,
    freeTry: true,
    ratioTip: 'paid',
    amountPrompt: true,
    loginPage: true,
    ownApp: true,
    tone: 'success',
  },
  lobby: {
    signIn: () => openLogin({ isReturn: true }),
    freeTry: true,
    ratioTip: 'all',
    amountPrompt: true,
    loginPage: true,
    ownApp: false,
    tone: 'error',
  },
  recommended: {
    signIn: openLoginDialog,
    ratioTip: 'all',
    amountPrompt: false,
    loginPage: false,
    ownApp: false,
    tone: 'success',
  },
  favourites: { ratioTip: 'none', amountPrompt: true, loginPage: false, ownApp: false, tone: 'error' },
};
