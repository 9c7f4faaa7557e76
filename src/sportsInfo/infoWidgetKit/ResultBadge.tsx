import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { changeOpacity } from '@/theme/changeOpacity';
import { theme } from '../theme/infoTheme';

/** How a tip has ended, by the server's number. */
const RESULTS = {
  1: { text: 'view.info.program.red', color: theme.themes_15, backgroundColor: theme.com_1 },
  2: { text: 'view.info.program.black', color: theme.com_7, backgroundColor: theme.themes_15 },
  3: {
    text: 'view.info.program.draw',
    color: theme.themes_15,
    backgroundColor: changeOpacity(theme.com_6, 0.25),
  },
} as const;

/** Nothing while the tip is open. */
export function ResultBadge({ result }: { result?: number }) {
  const known = RESULTS[result as keyof typeof RESULTS];
  if (!known) return null;
  const { text, color, backgroundColor } = known;
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Text style={[styles.text, { color }]} numberOfLines={1}>
        {t(text)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // A circle for one letter; languages that need a word get a pill.
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  text: { fontSize: 11, lineHeight: 16 },
});
