import { StyleSheet, Text, View } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

export type Fact = readonly [label: string, value: string | undefined];

/** What is bound already, as label and value rows that nobody edits. */
export function FactCard({ facts }: { facts: readonly Fact[] }) {
  return (
    <ShadowBoxView style={formStyles.card}>
      {facts.map(([label, value], index) => (
        <View key={label} style={[styles.row, index > 0 && styles.line]}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value} selectable>
            {value || '-'}
          </Text>
        </View>
      ))}
    </ShadowBoxView>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 8,
  },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  label: { maxWidth: '50%', fontSize: 14, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  // An address is one long word: without a least width it breaks where the row ends.
  value: { flex: 1, minWidth: 0, fontSize: 14, textAlign: 'right', color: AppTheme.MAIN_TXT_COLOR },
});
