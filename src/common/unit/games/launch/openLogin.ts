import { navigation } from '@/core/navigation/navigation';

/** A shell may bring a login view of its own. */
interface Shell {
  noneLoginPage?: boolean;
  showLoginByNonePage?: (options?: { isReturn: true }) => void;
}

/** Opens the login page over what shows; with `isReturn` the member comes back to it. */
export function openLogin(options?: { isReturn: true }): void {
  const { noneLoginPage, showLoginByNonePage } = globalThis as Shell;
  if (noneLoginPage) showLoginByNonePage?.(options);
  else navigation.push('login', options);
}
