/** As much of a screen's history as a web page needs to make way for the login page. */
export interface PageHistory {
  replace(name: 'login'): void;
}

/** A shell may bring a login view of its own. */
interface Shell {
  noneLoginPage?: boolean;
  showLoginByNonePage?: (options: { closeAble: boolean }) => void;
}

/** The site's own login page never shows: the app's takes the place of the screen. */
export function showLogin(history?: PageHistory): void {
  const { noneLoginPage, showLoginByNonePage } = globalThis as Shell;
  if (noneLoginPage) showLoginByNonePage?.({ closeAble: false });
  else history?.replace('login');
}
