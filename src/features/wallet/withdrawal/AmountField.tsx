/*
 * Draws the amount of a withdrawal: a title, a button that fills in the most that can be paid out,
 * and the field itself. It holds no state: what is typed and what the button fills in both leave
 * through `onChange` and come back as `value`. The limits serve the button and the placeholder
 * alone; an amount outside them can still be typed, and is passed on as it stands.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { PLACEHOLDER } from '@/common/components/form/formText';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { limitsText } from '../order/limitsText';
import { maximumOf, type WithdrawalLimits } from './amountRules';

interface Props {
  value: string;
  onChange: (text: string) => void;
  limits: WithdrawalLimits | undefined;
  /** Missing while it isn't known. */
  walletBalance: Amount | undefined;
}

/**
 * A missing limit stays undefined instead of becoming a formatted sum; a limit of 0 is a limit,
 * and is formatted.
 */
const money = (limit?: Amount) => (limit === undefined ? undefined : formatMoney(limit));

/** How much to pay out, with a button for all that can be. */
export function AmountField({ value, onChange, limits, walletBalance }: Props) {
  // Serves twice, as the title that is seen and as the field's label for screen readers.
  const title = t('view.local.deposit.withdrawal.WithdrawalCenter.withdrawalAmount');
  // The button needs both the limits and the balance, and is disabled until they are there. The
  // placeholder names the limits if `limitsText` makes anything of them, and otherwise just asks
  // for an amount.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <AppPressable
          style={styles.all}
          onPress={() => limits && onChange(maximumOf(walletBalance, limits))}
          disabled={!limits || walletBalance === undefined}
          hitSlop={8}
        >
          <Text style={styles.allText}>{t('view.local.deposit.withdrawal.WithdrawalCenter.maxAmount')}</Text>
        </AppPressable>
      </View>
      <TextInput
        style={[styles.input, !value && styles.empty]}
        value={value}
        onChangeText={onChange}
        keyboardType="numeric"
        maxLength={20}
        placeholder={
          limitsText(money(limits?.withdrawMinNum), money(limits?.withdrawMaxNum), ' ') ||
          t('view.local.deposit.withdrawalCenterContainer.enterWithdrawals')
        }
        placeholderTextColor={PLACEHOLDER}
        aria-label={title}
      />
    </View>
  );
}

/**
 * Has to stand above `styles`, which reads it as soon as the module loads.
 */
const ACCENT = onPage(AppTheme.WALLET_MONEY_FONT_COLOR);

/**
 * The placeholder takes the field's own type, so an empty field drops from 22 bold to 14 normal,
 * and the first character typed brings the large type back.
 */
const styles = StyleSheet.create({
  box: { paddingTop: 12, paddingBottom: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  // Long limits, as of dong, take all of its width.
  input: {
    height: 48,
    padding: 0,
    fontSize: 22,
    fontWeight: 'bold',
    color: onPage(AppTheme.MAIN_TXT_COLOR),
  },
  empty: { fontSize: 14, fontWeight: 'normal' },
  all: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 14, borderWidth: 1, borderColor: ACCENT },
  allText: { fontSize: 12, color: ACCENT },
});
