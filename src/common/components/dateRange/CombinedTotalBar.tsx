import { StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { isIphoneX, UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';

interface Total {
  label: string;
  value?: Amount | null;
}

/** The totals of a record list, at the foot of the page. */
export function CombinedTotalBar({ data }: { data: readonly Total[] }) {
  const counts = [t('view.local.bettingRecord.bettingSeveral'), t('view.local.nationalPromotion.teamSize')];
  return (
    <View style={styles.bar}>
      <Text style={[styles.text, styles.combined]}>{`${t('view.local.common.combined')}：`}</Text>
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
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    width: UIMacro.SCREEN_WIDTH,
    paddingTop: 2,
    paddingBottom: 5,
    backgroundColor: AppTheme.MINOR_BG_COLOR,
  },
  combined: { paddingTop: 5, paddingLeft: 15, textAlign: 'right' },
  totals: { flex: 1, marginLeft: 15, paddingTop: 5, paddingBottom: isIphoneX ? 15 : 0 },
  total: { flexDirection: 'row', alignItems: 'baseline' },
  text: { fontSize: 12, color: AppTheme.MAIN_TXT_COLOR },
  value: { flexShrink: 1, marginLeft: 3 },
});
