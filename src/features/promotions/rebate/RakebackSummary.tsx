/*
 * Shows the time of the last rebate and today's sums as lines of label and value. It computes
 * nothing of its own: the page hands in the top part of its latest answer, and a new answer
 * redraws the lines.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { RakebackProcessData } from '@/api/backwater';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

interface Props {
  /**
   * Missing until the first answer has come, and also when an answer lacks this part.
   */
  top?: RakebackProcessData['rakebackTopData'];
  timezone: string;
}

/** How it stands with today's rebate. */
export function RakebackSummary({ top, timezone }: Props) {
  // Without top the values stay undefined, so the labels already stand there with nothing beside
  // them. The label serves as the React key below, so the translations must differ from one
  // another.
  const lines = [
    [t('view.local.rebate.lastTime'), top && stringFromTimestampWithHms(top.lastTime, timezone)],
    [t('view.local.rebate.dayReceiveRakeBack'), top && formatMoney(top.dayReceiveRakeback)],
    [t('view.local.rebate.dayUnReceiveRakeBack'), top && formatMoney(top.dayUnreceiveRakeback)],
    [t('view.local.rebate.allEffectiveTransaction'), top && formatMoney(top.allEffectiveTransaction)],
  ];
  return (
    <View style={styles.summary}>
      {lines.map(([label, value]) => (
        <View key={label} style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The label may shrink and wrap while the value may not, which keeps a long sum whole beside a
 * long translation.
 */
const styles = StyleSheet.create({
  summary: { gap: 7, paddingHorizontal: 15, paddingVertical: 12 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  label: { flexShrink: 1, fontSize: 13, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  value: { fontSize: 13, fontWeight: '500', color: onPage(AppTheme.MAIN_TXT_COLOR) },
});
