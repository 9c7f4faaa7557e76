import { StackActions } from '@react-navigation/native';
import { appEvents } from '../events';
import { overlayHost } from '../overlay/overlayHost';
import { navigation, navigationRef } from './navigation';
import { openAfresh } from './openAlone';
import type { MainRoutes } from './routes';

type LoginOptions = MainRoutes['login'] & { closeAble?: false };

/** A phone's shell may bring forms of its own in place of these pages, and says so outside the app's code. */
interface Shell {
  noneLoginPage?: boolean;
  showLoginByNonePage?: (options?: LoginOptions) => void;
  noneRegisterPage?: boolean;
  showRegisterByNonePage?: (options?: MainRoutes['register']) => void;
}

const shell = globalThis as Shell;

export const hasOwnLogin = (): boolean => Boolean(shell.noneLoginPage);

/**
 * Lets the member sign in: on a page over what shows, in the dialog over the tabs, or as `open` says. Nothing else in
 * the app opens the form.
 */
export function openLogin(options?: LoginOptions, open: 'page' | 'dialog' | (() => void) = 'page'): void {
  if (hasOwnLogin()) shell.showLoginByNonePage?.(options);
  else if (open === 'page') navigation.push('login', options);
  else if (open === 'dialog') appEvents.emit('homePageType', { type: 'openLogin' });
  else open();
}

/** For whatever a visitor presses that only members can do, on a tab. */
export const openLoginDialog = (): void => openLogin(undefined, 'dialog');

/** Lets the login page take the place of the screen whose history this is. */
export function replaceByLogin(history: { replace(name: 'login'): void }): void {
  openLogin(undefined, () => history.replace('login'));
}

/**
 * After a session has ended: the sign-in over a new lobby. Nothing that the member had on screen is left below it, and the
 * lobby doesn't sign them in again by itself: two phones of one member would go on throwing each other out.
 */
export function openLoginAfresh(): void {
  const lobby = { name: 'drawer', params: { shouldLogin: false } } as const;
  if (hasOwnLogin()) openAfresh(lobby);
  openLogin(undefined, () => openAfresh(lobby, { name: 'login' }));
}

/** The page that a refused visitor was last led away from. */
let left: string | undefined;

/**
 * For a visitor whom the site refuses: the sign-in over what they see, unless it is there already. They find everything as
 * they have left it when they go back, a form that is filled in too.
 */
export function openLoginOver(): void {
  openLogin(undefined, () => {
    const page = navigation.pageInFront();
    if (!page || page.name === 'login') return;
    if (page.name === 'drawer') return openLoginDialog();
    // A dialog, such as the sign-in itself, would stay above it or lose what is typed in it.
    if (overlayHost.entries().some(({ level }) => level === 'dialog')) return;
    // A page may ask anew when they come back to it: refused again, they would never get away from the sign-in.
    if (page.key === left) return;
    left = page.key;
    // Returning to a sign-in further down would close what lies between.
    navigationRef.dispatch(StackActions.push('login', { isReturn: true }));
  });
}

/** Lets a visitor sign up, or a guest become a member. Nothing else in the app opens the form. */
export function openRegister(options?: MainRoutes['register']): void {
  if (shell.noneRegisterPage) shell.showRegisterByNonePage?.(options);
  else navigation.push('register', options);
}
