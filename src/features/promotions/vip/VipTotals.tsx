/*
 * Shows the member's deposit and stake totals side by side, leaving out those that are unreadable
 * or that no condition asks for. For operators with hidden totals the sums start out concealed,
 * and an arrow below the titles toggles them; for the others they are shown and there is no
 * toggle. The exported constant also steers VipPage and VipLevelRewards, which place the totals
 * and the line beneath them accordingly.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { VipDetail, VipPrivilegeData } from '@/api/vip';
import { AppPressable } from '@/common/components/AppPressable';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { figureIn, toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { operatorHas } from '@/theme/operatorTraits';
import { TITLE, WARN, WEAK } from './vipInk';

interface Props {
  record: Pick<VipPrivilegeData, 'totalDepositAmount' | 'totalEffectiveAmount' | 'promotionCondition'>;
  /**
   * Undefined while the detail is loading or if it failed. The conditions are then unknown, and
   * each total with a readable amount is shown.
   */
  vipDetailList?: VipDetail;
}

/**
 * Read once at load and fixed from then on, so the modules that import it agree on one layout.
 */
export const HAS_HIDDEN_TOTALS = operatorHas('hiddenVipTotals');

/** What the member has paid in and bet so far, as far as it counts. */
export function VipTotals({ record, vipDetailList }: Props) {
  // Without hidden totals this starts as true and stays so, since the only setter sits in the
  // toggle that isn't drawn then.
  const [isShown, setShown] = useState(!HAS_HIDDEN_TOTALS);
  const { totalDepositAmount, totalEffectiveAmount, promotionCondition } = record;
  const conditions = vipDetailList?.vipDetails;
  // Once the detail is there, an empty or absent condition list removes its total. The titles
  // serve as React keys, so they have to differ. The dividing line needs a second total and a
  // promotion condition of 3, which may come as text or as a figure.
  const totals = [
    { title: t('view.local.vip.totalDepositAmount'), amount: totalDepositAmount, needs: conditions?.keyTwo },
    {
      title: t('view.local.vip.totalEffectiveAmount'),
      amount: totalEffectiveAmount,
      needs: conditions?.keyThree,
    },
  ].filter(({ amount, needs }) => toDecimal(amount) && (!vipDetailList || needs?.length));
  return (
    <View>
      <View style={styles.totals}>
        {totals.map(({ title, amount }, place) => (
          <View
            key={title}
            style={[styles.total, place > 0 && figureIn(promotionCondition) === 3 && styles.divided]}
          >
            <Text style={styles.title}>{title}</Text>
            {isShown ? (
              <SumText style={styles.amount}>{formatMoney(amount, 2, undefined, false)}</SumText>
            ) : null}
          </View>
        ))}
      </View>
      {HAS_HIDDEN_TOTALS && totals.length ? (
        <AppPressable
          style={styles.toggle}
          hitSlop={10}
          aria-label={t('view.local.vip.totalDepositAmount')}
          aria-expanded={isShown}
          onPress={() => setShown(!isShown)}
        >
          <View style={[styles.arrow, isShown && styles.up]}>
            <ArrowIcon vertical />
          </View>
        </AppPressable>
      ) : null}
    </View>
  );
}

/**
 * A later transform replaces an earlier one as a whole, so the turned arrow has to repeat the
 * scale of 0.6 or it would grow when opened.
 */
const styles = StyleSheet.create({
  totals: { flexDirection: 'row', justifyContent: 'center' },
  total: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 8 },
  divided: { borderLeftWidth: 1.5, borderLeftColor: changeOpacity(AppTheme.VIP_PRIMARY_COLOR, 0.1) },
  title: { flexGrow: 1, fontSize: 13, textAlign: 'center', color: WEAK },
  amount: { fontSize: 18, fontWeight: 'bold', color: WARN },
  toggle: {
    alignSelf: 'center',
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 10,
    borderRadius: 12,
    backgroundColor: changeOpacity(TITLE, 0.1),
  },
  arrow: { transform: [{ scale: 0.6 }] },
  up: { transform: [{ scale: 0.6 }, { rotate: '180deg' }] },
});
