/*
 * Shows the money under way, one line for withdrawals and one for transfers, and nothing where
 * there is none. The sums come from `user` in the fund page's context.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { formatMoney } from '@/common/tools/formatMoney';
import { toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { WIDTH_PERCENT } from '@/core/screenMetrics';
import { useFundController } from './FundContext';
import { fundLook } from './fundLook';

function Line({ label, amount }: { label: string; amount: Amount }) {
  // An amount that gives no decimal is treated like zero or less: no line. With 200 being
  // withdrawn and 0 in transfer, only the first line appears.
  if (!toDecimal(amount)?.gt(0)) return null;
  return (
    <View style={styles.line}>
      <Image source={require('@/images/wallet/clock.webp')} style={styles.clock} />
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.amount}>{formatMoney(amount)}</Text>
    </View>
  );
}

/** Money that has left one wallet and not reached the next. */
export function HandlingFundsLine() {
  const { withdrawing, transferring } = useFundController().user;
  return (
    <>
      <Line label={t('view.local.deposit.fund.dealing')} amount={withdrawing} />
      <Line label={t('view.local.deposit.fund.transfer')} amount={transferring} />
    </>
  );
}

/**
 * The width is the same formula as that of `card` in `fundLook`, so the lines end where the cards
 * do; change both together.
 */
const styles = StyleSheet.create({
  line: {
    width: 345 * WIDTH_PERCENT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingTop: 10,
    paddingHorizontal: 4,
  },
  clock: { width: 14, height: 14 },
  label: { flexShrink: 1, fontSize: 13, color: fundLook.hint },
  amount: { fontSize: 13, fontWeight: '600', fontVariant: ['tabular-nums'], color: fundLook.title },
});
