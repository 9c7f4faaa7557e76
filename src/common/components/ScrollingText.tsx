import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';

/** Points per millisecond: slow enough to read. */
const SPEED = 0.04;

/** A line of text that runs through its place without end. */
export function ScrollingText({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const [progress] = useState(() => new Animated.Value(0));
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const way = room + length;

  useEffect(() => {
    if (!room || !length) return;
    const run = (from: number) =>
      Animated.timing(progress, {
        toValue: 1,
        duration: ((1 - from) * way) / SPEED,
        easing: Easing.linear,
        useNativeDriver,
      });
    // The first time the text begins where the eye looks for it.
    const start = room / way;
    progress.setValue(start);
    const movement = Animated.sequence([run(start), Animated.loop(run(0))]);
    movement.start();
    return () => movement.stop();
  }, [progress, room, length, way]);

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
        style={[
          style,
          {
            transform: [
              { translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [room, -length] }) },
            ],
          },
        ]}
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
});
