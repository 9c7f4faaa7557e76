/*
 * Draws the bar below the audit table: one sentence for deposits and one for offers, each pieced
 * together from translated fragments with two sums in between. The order of fragments and sums is
 * fixed here, so a translation can change the words but not move a sum. `Sum` formats the amounts
 * and sets them off by weight and colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Amount, AuditAlertData } from '@/api/types';
import { LowerInset } from '@/common/components/LowerInset';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { isIphoneX, WIDTH_PERCENT } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/**
 * A text nested in the sentence: it flows and wraps with the words around it and inherits their
 * size, so its style names only weight and colour.
 */
const Sum = ({ amount }: { amount?: Amount }) => <Text style={styles.sum}>{formatMoney(amount)}</Text>;

/** What is still to be bet in all, and what that spares. */
export function AuditTotals({ totals = {} }: { totals?: AuditAlertData }) {
  // The default covers the time before a log has come. The sums are then undefined and show as
  // '---', and the bar keeps its place.
  return (
    <View style={styles.bar}>
      <Text style={styles.text}>
        {t('view.local.deposit.withdrawal.WithdrawalCountedList.auditDepositMsg1')}
        {t('view.local.deposit.withdrawal.WithdrawalCountedList.auditMsg')}
        <Sum amount={totals.depositEffNeed} />
        {t('view.local.deposit.withdrawal.WithdrawalCountedList.auditDepositMsg2')}
        <Sum amount={totals.depositSum} />
        {t('view.local.deposit.withdrawal.WithdrawalCountedList.auditDepositMsg3')}
      </Text>
      <Text style={styles.text}>
        {t('view.local.deposit.withdrawal.WithdrawalCountedList.auditFavorableMsg1')}
        {t('view.local.deposit.withdrawal.WithdrawalCountedList.auditMsg')}
        <Sum amount={totals.favorableEffNeed} />
        {t('view.local.deposit.withdrawal.WithdrawalCountedList.auditFavorableMsg2')}
        <Sum amount={totals.favorableSum} />
        {t('view.local.deposit.withdrawal.WithdrawalCountedList.auditFavorableMsg3')}
      </Text>
      <LowerInset />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 6,
    paddingTop: 10,
    paddingHorizontal: 14,
    paddingBottom: (isIphoneX ? 20 : 10) * WIDTH_PERCENT,
    backgroundColor: AppTheme.COLOR_9,
  },
  text: { fontSize: 12, lineHeight: 18, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  sum: { fontWeight: '600', color: onPage(AppTheme.COLOR_C) },
});
