import { hasOwnLogin, openLogin, openRegister } from '@/core/navigation/entrance';
import { AppTheme } from '@/theme/AppTheme';

/** Opens the form on which a guest becomes a member; the lobby hears of it as `upgradeSuccess`. */
export function openUpgrade(): void {
  // Only an operator's own form has the way on to registering.
  const leadsOn = AppTheme.ISOWNREGISTER && !AppTheme.ISOWNUPGRADE && hasOwnLogin();
  if (leadsOn) openLogin({ isToRegister: true, showAble: true });
  // Operators with an upgrade page of their own haven't told where it is: registering upgrades as well.
  else openRegister({ showAble: true });
}
