/*
 * Draws a one-line bar with the promotion's title and a fixed label beside it. A long title is cut
 * to one line; without a title the label still shows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { applyStyles } from './applyStyles';

/** Says which promotion the application was for. */
export function ActivityTitleBar({ title }: { title?: string }) {
  return (
    <View style={[applyStyles.card, styles.bar]}>
      <Text style={[applyStyles.text, styles.title]} numberOfLines={1}>
        {title}
      </Text>
      <Text style={styles.kind}>{t('view.local.promotion.promotionApplyStatus.activityTrial')}</Text>
    </View>
  );
}

/**
 * The label does not shrink, so it keeps its full width however long the title is.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
  },
  title: { fontWeight: '600' },
  kind: { flexShrink: 0, fontSize: 13, color: onPage(AppTheme.PROMOTION_APPLY_TYPE_FONT_COLOR) },
});
