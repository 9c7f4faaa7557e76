import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { siteHas } from '@/core/line/siteTraits';
import { navigation } from '@/core/navigation/navigation';
import { openSaving } from '@/core/navigation/openSaving';
import { AppTheme } from '@/theme/AppTheme';
import type { WalletType } from '../recharge/depositTerms';

/** Goes back to the page that sent the member to pay in, if one did. */
export async function returnToSender(keepsPlace = false): Promise<boolean> {
  const sender = await CacheTool.getData('depositToRoute');
  if (!sender) return false;
  if (!keepsPlace) void CacheTool.set('depositToRoute', '');
  appEvents.emit('appTabbar', sender.tabIndex);
  navigation.push(sender.routeName);
  return true;
}

/** Leaves the payer's form once the deposit is placed. */
export async function leavePayerForm(walletType: WalletType, isTabBar: boolean): Promise<void> {
  if (walletType === 'liveWallet') {
    const page = { isHeader: true, title: '钻石充值', wallet: walletType, page: 0 } as const;
    if (isTabBar) {
      appEvents.emit('appTabbar', 'liveSaving');
      navigation.push('liveSaving', {
        ...page,
        isLocate: true,
        isCustomVip: true,
        hasReturn: false,
        isTabBar,
      });
    } else {
      appEvents.emit('saving', 0);
      navigation.push('liveSavingPage', { ...page, hasReturn: true });
    }
    return;
  }
  const isAlone = Boolean(AppTheme.ALONESAVING);
  if (isAlone && siteHas('moneyHeader')) openSaving({ hasHeader: true });
  else if (!(await returnToSender(isAlone))) openSaving();
}

/** Starts the deposit page afresh after a payment that needed no other page. */
export function reopenDeposit(): void {
  if (AppTheme.ALONESAVING && !siteHas('moneyHeader')) {
    appEvents.emit('saving', 0);
    navigation.push('depositPage');
  } else openSaving(AppTheme.ALONESAVING ? { hasHeader: true } : {});
}
