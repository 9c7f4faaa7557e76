/*
 * Shows one row for the chosen way of being paid, in one of three forms: nothing for Pix, a link
 * to binding where no account is bound, or else the account itself. The texts and the page to
 * check an account on come from `payoutAccounts`; binding is left to the caller through `onBind`.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { BankCardEntry, BoundBankCard } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { t } from '@/core/i18n/i18n';
import type { History } from '@/core/navigation/convertHistory';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { accountText, walletPage } from './payoutAccounts';
import { look } from './withdrawalLook';

interface Props {
  entry: BankCardEntry;
  account: BoundBankCard | undefined;
  history: History;
  /**
   * Called just where `account` is missing; a bound account offers no way to bind another here.
   */
  onBind: () => void;
}

/** The account that is paid to, or the way to one. A Pix key has fields of its own. */
export function BoundAccountRow({ entry, account, history, onBind }: Props) {
  // Comes before the test for an account, so a Pix entry without one doesn't show the binding link
  // either.
  if (entry.code === 'pix') return null;
  if (!account) {
    return (
      <AppPressable style={styles.row} onPress={onBind}>
        <Text style={[styles.text, look.link]} numberOfLines={2}>
          {t('view.local.deposit.withdrawal.walletInfo.bindWithdrawalMethod')(entry.name)}
        </Text>
        <Image source={require('@/images/list_icon_right.webp')} style={styles.arrow} />
      </AppPressable>
    );
  }
  // Not each way has a page to look the account up on; without one the link is left out, and the
  // text takes the whole width.
  const page = walletPage(entry);
  return (
    <View style={styles.row}>
      {account.bankUrl ? (
        <RemoteImage uri={account.bankUrl} style={styles.logo} resizeMode="contain" />
      ) : null}
      <Text style={styles.text} numberOfLines={2}>
        {accountText(entry.code, account)}
      </Text>
      {page ? (
        <AppPressable onPress={() => history.push('jumpWebview', page)} hitSlop={10} role="link">
          <Text style={look.link}>{t('view.local.deposit.withdrawal.walletInfo.check')}</Text>
        </AppPressable>
      ) : null}
    </View>
  );
}

/**
 * The row is at least 48 high in both of its forms, but grows when a text needs its second line.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  // Banks draw their logos for white paper.
  logo: {
    width: 28,
    height: 28,
    borderRadius: 4,
    ...(AppTheme.DARKCOLOR ? { backgroundColor: '#fff' } : {}),
  },
  text: { flex: 1, fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  arrow: { width: 12, height: 12 },
});
