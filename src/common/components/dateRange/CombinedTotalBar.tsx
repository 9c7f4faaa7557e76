/*
 * Lays out labelled totals behind a "combined" caption, two to a row where they fit, with room
 * kept below them. The page hands over labels that are already translated, and the label alone
 * decides whether a value is drawn as a bare count or goes through `formatMoney`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { LowerInset } from '../LowerInset';

interface Total {
  /**
   * Also the React key, so no two totals of one bar may share it.
   */
  label: string;
  /**
   * Missing or null, a sum still goes to `formatMoney`, while a count is left blank.
   */
  value?: Amount | null;
}

/** The totals of a record list, at the foot of the page. */
export function CombinedTotalBar({ data }: { data: readonly Total[] }) {
  // Looked up at each render, as they are compared with the page's labels word for word: a label
  // from another language would match neither, and a count of 12 would be written as money.
  const counts = [t('view.local.bettingRecord.bettingSeveral'), t('view.local.nationalPromotion.teamSize')];
  return (
    <View style={styles.bar}>
      <View style={styles.sums}>
        <Text style={styles.text}>{`${t('view.local.common.combined')}：`}</Text>
        <View style={styles.totals}>
          {data.map(({ label, value }) => (
            <View key={label} style={styles.total}>
              <Text style={styles.text}>{label}</Text>
              <Text style={[styles.text, styles.value]}>
                {counts.includes(label) ? value : formatMoney(value)}
              </Text>
            </View>
          ))}
        </View>
      </View>
      <LowerInset />
    </View>
  );
}

const INK = onPage(AppTheme.MAIN_TXT_COLOR);

const styles = StyleSheet.create({
  bar: { paddingVertical: 8, paddingHorizontal: 12, backgroundColor: AppTheme.MINOR_BG_COLOR },
  sums: { flexDirection: 'row', gap: 6 },
  // Two beside each other, as long as they have the room.
  totals: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 2 },
  total: {
    minWidth: '50%',
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 3,
    // A long one would run into its neighbour.
    paddingRight: 12,
  },
  text: { fontSize: 12, lineHeight: 18, color: INK },
  value: { fontWeight: '600' },
});
