/*
 * Lists a member's deposits and lets them apply for the bonus of each one that has no known state
 * yet. The rows live in local state: a press goes through `applyForDeposit`, and the list it
 * resolves to replaces the whole of the old one.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ApplyDetail } from '@/api/activity';
import type { Id } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { useAppSelector } from '@/store/hooks';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { onPage } from '@/theme/ink';
import { applyStyles } from './applyStyles';
import { type Apply, applyForDeposit } from './PromotionApplyWorker';

interface Props {
  deposits: readonly ApplyDetail[];
  searchId: Id;
  apply: Apply;
}

/**
 * Label and colour by `checkState`. A deposit whose state isn't a key here can still be applied
 * for and gets a button in `OPEN` instead.
 */
const states = {
  1: ['view.local.promotion.promotionApplyStatus.hasApplied', '#6A5AFF'],
  2: ['view.local.promotion.promotionApplyStatus.appliedSuccess', '#4CD964'],
  3: ['view.local.promotion.promotionApplyStatus.appliedFailure', '#FF4D4D'],
} as const;
const OPEN = '#FCB308';

/** The deposits that can each earn a bonus. */
export function DepositOrderList({ deposits, searchId, apply }: Props) {
  // `deposits` only seeds the state; a later change of the prop doesn't reach the rows.
  const [list, setList] = useState(deposits);
  const timezone = useAppSelector(({ user }) => user.timezone);
  const claimFor = async (transactionNo = '') => {
    // Nothing comes back when the deposit earns no bonus, when its standing stays unknown or when
    // the member has changed meanwhile. The rows then stay as they are.
    const now = await applyForDeposit(apply, searchId, transactionNo, [...list]);
    if (now) setList(now);
  };
  return list.map(({ transactionNo, checkTime, reached, rechargeTypeTranslate, checkState }) => {
    // `checkState` may come as text: '2' becomes 2 and finds the green entry, while a missing one
    // becomes NaN, finds none and leaves the deposit open.
    const state = states[Number(checkState) as keyof typeof states];
    // Only a time that reads as a number other than 0 is formatted, in the member's timezone.
    // Anything else is shown as it came.
    const time = Number(checkTime) ? stringFromTimestampWithHms(Number(checkTime), timezone) : checkTime;
    const fill = { backgroundColor: state ? state[1] : OPEN };
    const ink = [styles.stateText, { color: inkOn(fill.backgroundColor, '#ffffff') }];
    const line = (label: string, value?: string | number) => (
      <Text style={styles.line}>
        {label} {value}
      </Text>
    );
    // Only the branch without a state can be pressed, so a deposit that has been applied for
    // offers no second try.
    return (
      <View key={transactionNo} style={[applyStyles.card, styles.deposit]}>
        <View style={styles.lines}>
          {line(t('view.local.promotion.promotionApplyStatus.depositOrderNumber'), transactionNo)}
          {line(t('view.local.promotion.promotionApplyStatus.tradingTime'), time)}
          {line(t('view.local.promotion.promotionApplyStatus.depositAmount'), formatMoney(reached))}
          {line(t('view.local.promotion.promotionApplyStatus.companyParagraph'), rechargeTypeTranslate)}
        </View>
        {state ? (
          <View style={[styles.state, fill]}>
            <Text style={ink}>{t(state[0])}</Text>
          </View>
        ) : (
          <AppPressable style={[styles.state, fill]} onPress={() => void claimFor(transactionNo)}>
            <Text style={ink}>{t('view.local.promotion.promotionApplyStatus.appliedReward')}</Text>
          </AppPressable>
        )}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  deposit: { flexDirection: 'row', paddingHorizontal: 0, overflow: 'hidden' },
  lines: { flex: 1, justifyContent: 'center', gap: 3, minHeight: 112, padding: 12 },
  line: { fontSize: 13, lineHeight: 19, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  state: { width: 84, alignItems: 'center', justifyContent: 'center', padding: 4 },
  stateText: { fontSize: 12, lineHeight: 17, fontWeight: '600', textAlign: 'center' },
});
