/*
 * Shows three head counts side by side on one card, under a title with an icon. The counts come
 * from the parent as one object; each is paired with its label first, and a single loop then draws
 * the pairs as columns of equal width. Nothing is fetched or kept here.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { MyRecommendData } from '@/api/share';
import { formatNum } from '@/common/tools/formatNum';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { ReferralCard } from '../ReferralCard';
import { FigureHead } from './FigureCard';

/** How many people the member has brought, and they in turn. */
export function TeamCard({ team = {} }: { team: MyRecommendData['myTeam'] }) {
  // The order of the pairs is the order on the screen. The label is also the key of its column, so
  // the three translations have to differ.
  const columns = [
    [t('view.local.nationalPromotion.totalTeams'), team.teamNum],
    [t('view.local.nationalPromotion.directMembers'), team.directNum],
    [t('view.local.nationalPromotion.otherMembers'), team.nonDirectNum],
  ] as const;
  // A count that is absent reads as 0, so an empty team still shows three full columns. The
  // dividing line is a left border, which the first column goes without.
  return (
    <ReferralCard>
      <FigureHead
        title={t('view.local.nationalPromotion.myTeamTitle')}
        icon={require('@/images/share/promotion_icon_myteam.webp')}
      />
      <View style={styles.columns}>
        {columns.map(([label, count], index) => (
          <View key={label} style={[styles.column, index > 0 && styles.line]}>
            <Text style={styles.count}>
              {formatNum(count ?? 0, 0)}
              <Text style={styles.small}> {t('view.local.nationalPromotion.people').trim()}</Text>
            </Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    </ReferralCard>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  line: { borderLeftWidth: 1, borderLeftColor: AppTheme.LINE_COLOR },
  count: { fontSize: 18, fontWeight: '600', textAlign: 'center', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  small: { fontSize: 12, fontWeight: '400' },
  label: { fontSize: 12, textAlign: 'center', color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});
