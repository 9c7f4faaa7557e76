/*
 * Draws a wrapping row of buttons from a record: each entry's key is both the React key and the
 * label, so labels can't repeat. The function goes to `onPress` as it is, so it gets the press
 * event and its result is ignored.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';

/** One button for each thing that is shown by doing it. */
export function GalleryButtons({ acts }: { acts: Record<string, () => unknown> }) {
  return (
    <View style={styles.buttons}>
      {Object.entries(acts).map(([name, act]) => (
        <Pressable key={name} style={styles.button} onPress={act} role="button">
          <Text style={styles.name}>{name}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { padding: 12, borderRadius: 8, backgroundColor: AppTheme.SECTION_COLOR },
  name: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
});
