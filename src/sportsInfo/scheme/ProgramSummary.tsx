/*
 * Draws the head of a tip in two rows: its kind, title and result, then its counts. It takes
 * everything from the record and keeps nothing, so a new record from the page is enough to update
 * it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SchemeCounts } from '../infoWidgetKit/infoCard/InfoCardFooter';
import { LineBreak } from '../infoWidgetKit/LineBreak';
import { ResultBadge } from '../infoWidgetKit/ResultBadge';
import type { SchemeRecord } from '../request/records';
import { theme } from '../theme/infoTheme';

/** The tip in short. */
export const ProgramSummary = ({ scheme }: { scheme: SchemeRecord }) => (
  <View style={styles.summary}>
    <View style={styles.row}>
      <Text style={styles.kind}>{scheme.bettingType}</Text>
      <LineBreak style={styles.line} />
      <Text style={styles.title} numberOfLines={2} role="heading" aria-level={2}>
        {scheme.schemeInfoTitle}
      </Text>
      <ResultBadge result={scheme.result} />
    </View>
    <View style={styles.row}>
      <SchemeCounts data={scheme} />
    </View>
  </View>
);

/**
 * The title's flex gives it the width that is left and holds the result badge at the right edge; a
 * long title wraps to two lines instead of pushing the badge out.
 */
const styles = StyleSheet.create({
  summary: { marginBottom: 12, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  kind: { fontSize: 16, color: theme.themes_1 },
  line: { alignSelf: 'center', height: 14 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: theme.themes_15 },
});
