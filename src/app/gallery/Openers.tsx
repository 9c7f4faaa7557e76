/*
 * Draws one button for each entry of `views`, and after mounting runs the entry that the address
 * names, if there is one.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';

/** What is shown by doing it, each from a button; `&open=name` in the address does one at once. */
export function Openers({ views }: { views: Record<string, () => unknown> }) {
  // Keeps the record of the first render, so the effect needs no dependencies. Callers pass a new
  // object on each render; depending on it would open the view again every time.
  const first = useRef(views);
  useEffect(() => {
    // A missing `location` or an unknown name finds no function, and `?.()` then skips the call.
    first.current[new URLSearchParams(globalThis.location?.search).get('open') ?? '']?.();
  }, []);
  return (
    <View style={styles.buttons}>
      {Object.entries(views).map(([name, show]) => (
        <Pressable key={name} style={styles.button} onPress={show} role="button">
          <Text style={styles.name}>{name}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: {
    padding: 12,
    borderWidth: 1,
    borderColor: AppTheme.LINE_COLOR,
    borderRadius: 8,
    backgroundColor: AppTheme.SECTION_COLOR,
  },
  name: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
});
