/*
 * Shows a scrolling grid of symbols and hands the pressed one to its owner. The first layout
 * measures the panel and sets the side of a cell; until then the side is 0 and no symbols are
 * drawn.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { theme } from '../theme/infoTheme';
import { emoji } from './emoji';

const IN_A_ROW = 6;
/**
 * Left and right padding together; the grid takes half of it on each side.
 */
const SIDES = 30;

/** As many symbols as a phone's own keyboard, in reach of the comment. */
export function EmojiPanel({ onChoose }: { onChoose: (symbol: string) => void }) {
  // A panel 360 wide gives (360 - 30) / 6 = 55, and symbols of size 35. Rounding up instead could
  // push the sixth cell onto the next line.
  const [side, setSide] = useState(0);
  const cell = { width: side, height: side };
  return (
    <ScrollView
      style={styles.panel}
      contentContainerStyle={[styles.grid, { paddingBottom: 8 + side }]}
      keyboardShouldPersistTaps="always"
      onLayout={({ nativeEvent }) => setSide(Math.floor((nativeEvent.layout.width - SIDES) / IN_A_ROW))}
      aria-label="🙂"
    >
      {side
        ? emoji.map((symbol) => (
            <AppPressable key={symbol} style={[styles.cell, cell]} onPress={() => onChoose(symbol)}>
              <Text style={{ fontSize: side - 20, color: theme.themes_15 }}>{symbol}</Text>
            </AppPressable>
          ))
        : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { height: 258, flexGrow: 0, backgroundColor: theme.themes_17 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: SIDES / 2, paddingTop: 8 },
  cell: { alignItems: 'center', justifyContent: 'center' },
});
