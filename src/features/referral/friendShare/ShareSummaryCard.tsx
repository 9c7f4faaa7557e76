/*
 * Draws the member's totals as a grid of two rows and two columns: friends and rewards above,
 * reward times and dividend below. The figures come from the controller's summary and are turned
 * into texts before the grid is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SumText } from '@/common/components/SumText';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { ReferralCard } from '../ReferralCard';
import { useFriendShareController } from './FriendShareContext';

/** How many friends the member has brought, and what they have earned. */
export function ShareSummaryCard() {
  // Both levels have defaults, so a summary without recommend shows zeros instead of failing.
  const { recommend = {} } = useFriendShareController().summary;
  const { user = 0, count = 0, single = 0, bonus = 0 } = recommend;
  // Place matters here: the second pair of a row takes the money colour, and a row after the first
  // gets a line above it. The labels serve as keys, so they must differ within a row.
  const rows = [
    [
      [t('view.local.mySharePage.numberFriendsShare'), `${user} ${t('view.local.mySharePage.people')}`],
      [t('view.local.mySharePage.myShareReward'), String(single)],
    ],
    [
      [t('view.local.mySharePage.myRewardTimes'), `${count} ${t('view.local.mySharePage.time')}`],
      [t('view.local.mySharePage.myShareDividend'), String(bonus)],
    ],
  ] as const;
  return (
    <ReferralCard>
      {rows.map((row, place) => (
        <View key={row[0][0]} style={[styles.row, place > 0 && styles.line]}>
          {row.map(([label, figure], column) => (
            <View key={label} style={styles.cell}>
              <SumText style={[styles.figure, column > 0 && styles.money]}>{figure}</SumText>
              <Text style={styles.label}>{label}</Text>
            </View>
          ))}
        </View>
      ))}
    </ReferralCard>
  );
}

/**
 * The money colour falls back to the warning colour in a theme that sets none for it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 10 },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  cell: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  figure: { fontSize: 18, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  money: { color: onPage(AppTheme.SHARE_FRIEND_NUM_FONT_COLOR ?? AppTheme.WARNING_FONT_COLOR) },
  label: { fontSize: 12, textAlign: 'center', color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});
