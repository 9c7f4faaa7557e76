import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { useHistory } from '@/core/navigation/useHistory';
import { LineBreak } from '../infoWidgetKit/LineBreak';
import type { ProfessorSummary } from '../request/records';
import { asMember } from '../signIn';
import { theme } from '../theme/infoTheme';
import { AllExpertsChip, ProfessorChip } from './ProfessorChip';

const isHot = ({ hotStatus }: ProfessorSummary) => (hotStatus ? 1 : 0);

/** Hot experts first; among them, and among the others, whoever has most to say now. */
export const inOrder = (experts: readonly ProfessorSummary[]): ProfessorSummary[] =>
  [...experts].sort(
    (one, other) => isHot(other) - isHot(one) || (other.sportsCurrent ?? 0) - (one.sportsCurrent ?? 0),
  );

interface Props {
  experts: readonly ProfessorSummary[];
  /** Of all experts, those not in the strip included. */
  total: number;
}

export function ProfessorStrip({ experts, total }: Props) {
  const history = useHistory();
  if (!experts.length) return null;
  return (
    <View style={styles.strip}>
      <AllExpertsChip total={total} onPress={() => history.push('allGods')} />
      <LineBreak style={styles.line} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.experts}
        contentContainerStyle={styles.row}
        tabIndex={0}
        aria-label={t('view.info.brokeNews.popularGod')}
      >
        {inOrder(experts).map((expert) => (
          <ProfessorChip
            key={expert.id}
            expert={expert}
            onPress={() => asMember(() => history.push('professor', { id: expert.id }))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    marginTop: 12,
    marginHorizontal: 12,
    paddingVertical: 12,
    flexDirection: 'row',
    borderRadius: 14,
    backgroundColor: theme.themes_17,
  },
  line: { marginVertical: 14 },
  // What moves sideways is cut off at its edges, and the marks stand out above the pictures.
  experts: { marginTop: -4 },
  row: { paddingTop: 4, paddingHorizontal: 6 },
});
