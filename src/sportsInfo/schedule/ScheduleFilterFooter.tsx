/*
 * Draws one bar with a select-all box, a button that inverts the choice, a count and a confirming
 * button. It keeps no state: the tick and the number come from the parent, and a press just calls
 * the matching callback, so nothing on the bar changes until the parent renders it with new props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { joined } from '@/common/tools/joined';
import { t } from '@/core/i18n/i18n';
import { theme } from '../theme/infoTheme';
import { TickBox } from './TickBox';

interface Props {
  count: number;
  /**
   * Feeds both the drawn tick and aria-checked, so the two can't disagree.
   */
  isAll: boolean;
  /**
   * Called on a press whether or not isAll is already true; what a second press does is the
   * parent's decision.
   */
  onAll: () => void;
  onInvert: () => void;
  onSure: () => void;
}

export const ScheduleFilterFooter = ({ count, isAll, onAll, onInvert, onSure }: Props) => (
  <View style={styles.bar}>
    <AppPressable style={styles.button} onPress={onAll} role="checkbox" aria-checked={isAll}>
      <TickBox isTicked={isAll} />
      <Text style={styles.text}>{t('view.info.schedule.selectAll')}</Text>
    </AppPressable>
    <AppPressable style={styles.button} onPress={onInvert}>
      <Text style={styles.text}>{t('view.info.schedule.selectAnti')}</Text>
    </AppPressable>
    <Text style={styles.count} numberOfLines={1}>
      {joined(count, t('view.info.schedule.schedule'))}
    </Text>
    <AppPressable style={styles.sure} onPress={onSure}>
      <Text style={styles.sureText}>{t('view.info.schedule.sure')}</Text>
    </AppPressable>
  </View>
);

/**
 * The count has flex: 1, so it takes the free width and pushes the confirming button to the right
 * end.
 */
const styles = StyleSheet.create({
  bar: {
    height: 58,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    backgroundColor: theme.themes_17,
  },
  button: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 13, color: theme.themes_15 },
  count: { flex: 1, fontSize: 12, textAlign: 'right', color: theme.themes_8 },
  sure: {
    minWidth: 76,
    height: 40,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: theme.themes_10,
  },
  sureText: { fontSize: 14, fontWeight: 'bold', color: theme.themes_6 },
});
