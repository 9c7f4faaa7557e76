/*
 * Draws a tip's kind of bet and its title, parted by a divider, in one row that can be pressed if
 * the parent gives a handler. The title takes the free width and is cut after two lines.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import type { SchemeRecord } from '../../request/records';
import { theme } from '../../theme/infoTheme';
import { LineBreak } from '../LineBreak';
import { ResultBadge } from '../ResultBadge';

interface Props {
  data: SchemeRecord;
  /**
   * Adds the result badge at the end of the row; without it `result` isn't used here.
   */
  isHistory?: boolean;
  onOpen?: () => void;
}

/** What kind of bet the tip is, and what it says in short. */
export function InfoCardScheme({ data: { bettingType, schemeInfoTitle, result }, isHistory, onOpen }: Props) {
  return (
    <AppPressable style={styles.row} onPress={onOpen} disabled={!onOpen}>
      <Text style={styles.kind}>{bettingType}</Text>
      <LineBreak style={styles.line} />
      <Text style={styles.title} numberOfLines={2}>
        {schemeInfoTitle}
      </Text>
      {isHistory ? <ResultBadge result={result} /> : null}
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30 },
  kind: { fontSize: 14, color: theme.themes_1 },
  line: { alignSelf: 'center', height: 12 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.themes_15 },
});
