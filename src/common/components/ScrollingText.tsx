import { useState } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { useReducedMotion } from '@/common/tools/useReducedMotion';
import { useRunningText } from './useRunningText';

interface Props {
  text: string;
  style?: StyleProp<TextStyle>;
}

/** A line of text that runs through its place without end; for members who want no movement, its beginning. */
export function ScrollingText({ text, style }: Props) {
  if (!useReducedMotion()) return <Running text={text} style={style} />;
  return (
    <Text style={[style, styles.still]} numberOfLines={1}>
      {text}
    </Text>
  );
}

function Running({ text, style }: Props) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const { style: movement, ...running } = useRunningText({ room, length });
  return (
    // A row that scrolls lets the text be as long as it is.
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.place}
      contentContainerStyle={styles.row}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <Animated.Text
        {...running}
        style={[style, movement]}
        numberOfLines={1}
        onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
      >
        {text}
      </Animated.Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden' },
  row: { alignItems: 'center' },
  still: { flex: 1 },
});
