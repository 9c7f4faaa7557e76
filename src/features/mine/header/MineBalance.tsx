/*
 * Shows the balance line: a label, a divider and the amount, or dashes for a visitor. The amount
 * and its eye button form a component of their own, which exists only while somebody is signed in,
 * so the hook for hiding money is not run for visitors. Both parts read the user from the same
 * controller.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { HIDDEN_MONEY, useHiddenMoney } from '@/common/tools/useHiddenMoney';
import { t } from '@/core/i18n/i18n';
import { changeOpacity } from '@/theme/changeOpacity';
import { BRAND_INK } from '@/theme/ink';
import { useMineController } from '../MineContext';

/** What is in the main wallet. */
export function MineBalance() {
  const { isLogin } = useMineController().user;
  return (
    <View style={styles.line}>
      <Text style={styles.label}>{t('view.local.deposit.fund.balance')}</Text>
      <View style={styles.divider} />
      {isLogin ? <MemberBalance /> : <Text style={styles.money}>- - -</Text>}
    </View>
  );
}

// Drawn afresh for each member: whether the last one hid their money is forgotten by then.
function MemberBalance() {
  const { walletBalance } = useMineController().user;
  // One flag decides the text, the icon and the switch. For a screen reader the switch is on while
  // the money can be seen, hence the negation in aria-checked.
  const [isHidden, toggleHidden] = useHiddenMoney();
  // The eye measures 18, and a hitSlop of 13 on each side brings it to 44.
  return (
    <>
      <SumText style={styles.money}>{isHidden ? HIDDEN_MONEY : formatMoney(walletBalance)}</SumText>
      <AppPressable
        onPress={toggleHidden}
        hitSlop={13}
        role="switch"
        aria-checked={!isHidden}
        aria-label={t('view.local.deposit.fund.balance')}
      >
        <Image source={isHidden ? CLOSED : OPEN} style={styles.eye} resizeMode="contain" />
      </AppPressable>
    </>
  );
}

/**
 * Standing below the component is fine, because the two are read when it renders, after the whole
 * module has run.
 */
const OPEN = require('@/images/login/password_display.webp');
const CLOSED = require('@/images/login/password_hide.webp');

const styles = StyleSheet.create({
  line: { minHeight: 44, marginTop: 6, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { fontSize: 14, color: BRAND_INK },
  divider: { width: 1, height: 14, backgroundColor: changeOpacity(BRAND_INK, 0.4) },
  money: {
    flexShrink: 1,
    fontSize: 20,
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
    color: BRAND_INK,
  },
  eye: { width: 18, height: 18, tintColor: BRAND_INK },
});
