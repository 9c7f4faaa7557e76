/*
 * Shows one section at a time under a row of tabs made from the keys of `sections`. The code of a
 * section is loaded through `lazyView`, and the chosen name is the only state.
 */
import { type ComponentType, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { lazyView } from '@/core/lazyView';
import { AppTheme } from '@/theme/AppTheme';
import { sections } from './sections';

/**
 * Wrapped once, outside the component: wrapping during a render would make a new component type
 * each time, and the open section would lose its state.
 */
const shown: Record<string, ComponentType> = Object.fromEntries(
  Object.entries(sections).map(([name, load]) => [name, lazyView(load)]),
);

/**
 * Every shared component in the build's theme, for developers: `npm run gallery`. A section opens by its
 * name in the address, such as /?gallery=colours.
 */
export default function Gallery({ first }: { first?: string }) {
  const names = Object.keys(shown);
  // A name that no section has falls back to the first tab; with no sections at all the name is
  // undefined and nothing is drawn.
  const [name, setName] = useState(first && first in shown ? first : names[0]);
  const Section = name ? shown[name] : undefined;
  return (
    <View style={styles.page}>
      <ScrollView horizontal style={styles.bar}>
        <View role="tablist" style={styles.tabs}>
          {names.map((entry) => (
            <Pressable key={entry} onPress={() => setName(entry)} role="tab" aria-selected={entry === name}>
              <Text style={[styles.tab, entry === name && styles.chosen]}>{entry}</Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
      <ScrollView contentContainerStyle={styles.content} tabIndex={0}>
        {Section ? <Section /> : null}
      </ScrollView>
    </View>
  );
}

/**
 * Without `flexGrow: 0` the bar would share the page's height with the content, as scroll views
 * grow by default.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  bar: { flexGrow: 0, flexShrink: 0 },
  tabs: { flexDirection: 'row', gap: 16, padding: 12 },
  tab: { fontSize: 14, color: AppTheme.ASSIST_FONT_COLOR },
  chosen: { fontWeight: '700', color: AppTheme.MAIN_TXT_COLOR },
  content: { padding: 12, paddingBottom: 80, gap: 16 },
});
