/*
 * Draws a table of bets with one title row and one line for each bet. The columns are tied
 * together by place alone: the titles, the cells of a line and the widths in WIDE must keep the
 * same order.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { RebateDetailItem } from '@/api/message';
import { SumText } from '@/common/components/SumText';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/**
 * A function, so that the texts are looked up at each drawing and not once as the module loads.
 * Each title is also its cell's key, so no two may be equal.
 */
const titles = () => [
  t('view.local.transactionRecord.time'),
  t('view.local.rebate.gameType'),
  t('view.local.rebate.gameFirm'),
  t('view.local.rebate.effectiveTransaction'),
  t('view.local.rebate.rakeBackCash'),
];

interface Props {
  detail: readonly RebateDetailItem[];
  timezone?: string;
}

/** The bets that a rebate was paid for. */
export function RebateDetailTable({ detail, timezone }: Props) {
  // WIDE has no entry for places 1 and 2; the undefined it gives is skipped among the styles, and
  // those columns keep the plain width. In the time just the first space becomes a line break, so
  // '2024-03-11 00:15:00' stands as day over clock. A bet without a time leaves its cell empty.
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.titles]}>
        {titles().map((title, place) => (
          <Text key={title} style={[styles.cell, styles.title, WIDE[place]]}>
            {title}
          </Text>
        ))}
      </View>
      {detail.map(({ settleTime, gameType, apiId, effectiveTransaction, rakeback }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no ids and never change
        <View key={index} style={[styles.row, styles.line]}>
          <Text style={[styles.cell, WIDE[0]]}>
            {settleTime ? stringFromTimestampWithHms(settleTime, timezone).replace(' ', '\n') : ''}
          </Text>
          <Text style={styles.cell}>{gameType}</Text>
          <Text style={styles.cell}>{apiId}</Text>
          <SumText style={[styles.cell, WIDE[3]]}>{formatMoney(effectiveTransaction)}</SumText>
          <SumText style={[styles.cell, WIDE[4]]}>{formatMoney(rakeback)}</SumText>
        </View>
      ))}
    </View>
  );
}

/** On a narrow phone the type is smaller. */
const share = Math.min(UIMacro.WIDTH_PERCENT, 1);

/**
 * The margin of -15 undoes the padding of 15 that Details gives its content, so the two must
 * change together. The flex values add up to 1.3 + 1 + 1 + 1.5 + 1.5 = 6.3: on a table 375 wide
 * the day gets about 77, a sum 89 and the others 60. WIDE reads day and sum as the module loads
 * and so has to come after these styles.
 */
const styles = StyleSheet.create({
  // To the edges of the page.
  table: { marginHorizontal: -15 },
  row: { flexDirection: 'row', alignItems: 'center' },
  titles: { minHeight: 45, backgroundColor: AppTheme.MINOR_BG_COLOR },
  line: {
    minHeight: 60,
    borderTopWidth: 0.6,
    borderTopColor: AppTheme.LINE_COLOR,
    backgroundColor: AppTheme.SECTION_COLOR,
  },
  cell: {
    flex: 1,
    paddingHorizontal: 3,
    fontSize: 12 * share,
    textAlign: 'center',
    color: onPage(AppTheme.MAIN_TXT_COLOR),
  },
  title: { fontSize: 13 * share },
  day: { flex: 1.3 },
  sum: { flex: 1.5 },
});

/** By the column's place: a day must fit on one line, and sums can be long. */
const WIDE = { 0: styles.day, 3: styles.sum, 4: styles.sum } as Record<number, typeof styles.sum>;
