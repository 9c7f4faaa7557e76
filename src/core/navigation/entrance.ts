import { navigation } from './navigation';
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

/** Lets the member sign in, on a page over what shows unless `open` says otherwise. */
export function openLogin(options?: LoginOptions, open = () => navigation.push('login', options)): void {
  if (hasOwnLogin()) shell.showLoginByNonePage?.(options);
  else open();
}

/** Lets the login page take the place of the screen whose history this is. */
export function replaceByLogin(history: { replace(name: 'login'): void }): void {
  openLogin(undefined, () => history.replace('login'));
}

export function openRegister(options?: MainRoutes['register']): void {
  if (shell.noneRegisterPage) shell.showRegisterByNonePage?.(options);
  else navigation.push('register', options);
}
