/*
 * Shows an icon and the wallet's balance as one button and leaves it to the caller what a press
 * does.
 */
import { Image, StyleSheet } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { moneyFont } from '@/platform/moneyFont';
import { useAppSelector } from '@/store/hooks';
import { HEADER_INK } from '@/theme/ink';

/** What the member has, and the way to the member's menu. */
export function HeaderBalanceButton({ onPress }: { onPress: () => void }) {
  // Selects the balance alone, so other changes to the user don't redraw the button. The formatted
  // text serves both the label and the sum, and the two can't disagree.
  const balance = formatMoney(useAppSelector(({ user }) => user.walletBalance));
  return (
    <AppPressable
      style={styles.button}
      onPress={onPress}
      aria-label={`${t('view.local.home.my')} ${balance}`}
    >
      <Image source={require('@/images/header_icon_user.webp')} style={styles.icon} />
      <SumText style={styles.balance}>{balance}</SumText>
    </AppPressable>
  );
}

/**
 * `flexShrink` lets a long sum give way instead of pushing out of the row. Tabular figures are
 * equally wide, so the text doesn't jitter when digits change.
 */
const styles = StyleSheet.create({
  button: { flexShrink: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  icon: { width: 16, height: 16, tintColor: HEADER_INK },
  balance: {
    flexShrink: 1,
    fontSize: 12,
    fontFamily: moneyFont,
    fontVariant: ['tabular-nums'],
    color: HEADER_INK,
  },
});
