import { navigation } from '@/core/navigation/navigation';
import { AppTheme } from '@/theme/AppTheme';

interface Options {
  isToRegister?: true;
  showAble: true;
}

/** A shell may bring forms of its own, and says so outside the app's code. */
interface Shell {
  noneLoginPage?: boolean;
  showLoginByNonePage?: (options: Options) => void;
  noneRegisterPage?: boolean;
  showRegisterByNonePage?: (options: Options) => void;
}

/** Opens the form on which a guest becomes a member; the lobby hears of it as `upgradeSuccess`. */
export function openUpgrade(): void {
  const { noneLoginPage, showLoginByNonePage, noneRegisterPage, showRegisterByNonePage } =
    globalThis as Shell;
  if (AppTheme.ISOWNREGISTER && !AppTheme.ISOWNUPGRADE) {
    const options: Options = { isToRegister: true, showAble: true };
    if (noneLoginPage) showLoginByNonePage?.(options);
    else navigation.push('login', options);
  } else if (noneRegisterPage && !AppTheme.ISOWNUPGRADE) {
    showRegisterByNonePage?.({ showAble: true });
  } else {
    // Operators with an upgrade page of their own haven't told where it is: registering upgrades as well.
    navigation.push('register', { showAble: true });
  }
}
