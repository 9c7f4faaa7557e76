/*
 * Shows a labelled swatch for each theme entry that is written as a hex or rgb colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';

/** The theme's plain colours by name. */
export default function ColoursSection() {
  // The theme holds other values too, so only strings that begin like a colour pass: `#fff` and
  // `rgba(0, 0, 0, 0.4)` do, a word such as `transparent` doesn't.
  const colours = Object.entries(AppTheme).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string' && /^(#|rgba?\()/.test(entry[1]),
  );
  return (
    <View style={styles.grid}>
      {colours.map(([name, colour]) => (
        <View key={name} style={styles.item}>
          <View style={[styles.colour, { backgroundColor: colour }]} />
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The grey border keeps a swatch visible when its colour equals the page's.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  item: { width: 104 },
  colour: { height: 32, borderRadius: 6, borderWidth: 1, borderColor: 'rgba(128, 128, 128, 0.4)' },
  name: { fontSize: 9, color: AppTheme.MAIN_TXT_COLOR },
});
