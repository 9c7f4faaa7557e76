/**
 * Everything that pops up over the lobby, what has to be answered first at the top. One shows at a time.
 *
 * - `over`: the pages that it may cover. What waits for "home" shows once the home tab is in front again.
 * - `cutsIn`: takes the place of a pop-up further down, which comes back afterwards. The others wait their turn.
 */
export const popupRules = {
  /** The sign-in dialog. */
  login: { over: 'any', cutsIn: true },
  /** An unusual sign-in has to be proved. */
  riskCheck: { over: 'any', cutsIn: true },
  /** The member has pressed the icon of the red packet, or a promotion's button for it. */
  redPacket: { over: 'any', cutsIn: true },
  /** The member has pressed the strip of announcements. */
  announcements: { over: 'home', cutsIn: true },
  /** The member has asked for the daily sign-in, on a page of the member's own. */
  dailySign: { over: 'any', cutsIn: true },
  /** Hindi or English? Whatever follows is to be read in it. */
  language: { over: 'home', cutsIn: false },
  /** A guest's money can be lost. */
  guestWarning: { over: 'any', cutsIn: false },
  /** The guest is a member now. */
  upgraded: { over: 'any', cutsIn: false },
  /** The site has red packets to open, for a while. */
  redPacketOffer: { over: 'any', cutsIn: false },
  /** News for whoever has just signed up. */
  registerNews: { over: 'home', cutsIn: false },
  /** News for whoever has just signed in. */
  loginNews: { over: 'home', cutsIn: false },
  adverts: { over: 'home', cutsIn: false },
  /** The daily sign-in again, now by itself. */
  dailySignOffer: { over: 'home', cutsIn: false },
} as const satisfies Record<string, { over: 'any' | 'home'; cutsIn: boolean }>;

export type PopupName = keyof typeof popupRules;

const names = Object.keys(popupRules) as PopupName[];
const rankOf = (name: PopupName) => names.indexOf(name);

/** What lies under the pop-ups. */
export interface Scene {
  /** The page or tab in front; nothing while the app has none. */
  route?: string;
  /** What comes by itself has to wait. */
  isBusy: boolean;
  /** The gesture lock lies over everything. */
  isLocked: boolean;
}

/** The home tab, by the names of its frames too: those are in front until the tabs have been drawn. */
const HOME = ['home', 'drawer'];
/** Here the member signs in, proves to be the member or plays: nothing may cover that. */
const CLOSED = ['login', 'register', 'forgetGesture', 'enterGame'];

function mayCover(name: PopupName, route: string | undefined): boolean {
  if (!route || HOME.includes(route)) return true;
  return popupRules[name].over === 'any' && !CLOSED.includes(route);
}

/** Whose turn it is: of those that are wanted, in the order in which they were asked for, and the one that shows. */
export function nextPopup<Wish extends { name: PopupName }>(
  wishes: readonly Wish[],
  shown: Wish | undefined,
  { route, isBusy, isLocked }: Scene,
): Wish | undefined {
  // Nobody sees what comes, and what has been begun is to be there afterwards.
  if (isLocked) return shown && wishes.includes(shown) ? shown : undefined;
  const possible = wishes.filter(({ name }) => mayCover(name, route));
  const stays = shown && possible.includes(shown) ? shown : undefined;
  const inLine = possible.filter(({ name }) => {
    if (popupRules[name].cutsIn) return !stays || rankOf(name) < rankOf(stays.name);
    return !stays && !isBusy;
  });
  return inLine.sort((one, other) => rankOf(one.name) - rankOf(other.name))[0] ?? stays;
}
