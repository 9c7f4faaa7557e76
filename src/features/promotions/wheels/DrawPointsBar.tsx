import { StyleSheet, Text, View } from 'react-native';
import { formatNum } from '@/common/tools/formatNum';
import { t } from '@/core/i18n/i18n';
import { INK, WARNING } from './wheelInk';

/** The points that the member can draw with. */
export function DrawPointsBar({ points, isEnough }: { points: number; isEnough: boolean }) {
  return (
    <View style={styles.bar}>
      <Text style={styles.label}>{t('view.local.promotion.roulette.luckyDrawPoints')}</Text>
      <Text style={styles.points}>{formatNum(points, Number.isInteger(points) ? 0 : 2)}</Text>
      {isEnough ? null : (
        <Text style={styles.warning}>{t('view.local.promotion.roulette.insufficientPoints')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as with the warning, so that the wheel doesn't jump.
  bar: { minHeight: 76, alignItems: 'center' },
  label: { fontSize: 14, color: INK },
  points: { fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: INK },
  warning: { fontSize: 13, color: WARNING },
});
