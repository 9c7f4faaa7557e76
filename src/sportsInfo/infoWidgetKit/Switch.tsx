/*
 * Draws a labelled switch whose state belongs to the parent. A tap only reports the opposite of
 * `isOn`; the knob slides once the parent passes the new value back, and stays put if it doesn't.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useNativeDriver } from '@/platform/nativeDriver';
import { theme } from '../theme/infoTheme';

interface Props {
  isOn: boolean;
  /** Called for taps alone. */
  onPress: (isOn: boolean) => void;
  text: string;
}

export function Switch({ isOn, onPress, text }: Props) {
  // The knob travels 12: the track's 28 less 2 × 2 of padding and the knob's own 12. It starts
  // where `isOn` puts it, and the same value is kept across draws.
  const [way] = useState(() => new Animated.Value(isOn ? 12 : 0));
  useEffect(() => {
    const movement = Animated.timing(way, { toValue: isOn ? 12 : 0, duration: 150, useNativeDriver });
    movement.start();
    // Stops a slide that is still under way before the next begins, or when the switch goes.
    return () => movement.stop();
  }, [isOn, way]);
  return (
    <AppPressable
      style={styles.switch}
      onPress={() => onPress(!isOn)}
      hitSlop={12}
      role="switch"
      aria-checked={isOn}
      aria-label={text}
    >
      <Text style={styles.text}>{text}</Text>
      <View style={[styles.track, isOn && styles.on]}>
        <Animated.View style={[styles.knob, { transform: [{ translateX: way }] }]} />
      </View>
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  switch: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 12, color: theme.themes_s03 },
  track: { width: 28, height: 16, padding: 2, borderRadius: 8, backgroundColor: theme.themes_8 },
  on: { backgroundColor: theme.themes_12 },
  knob: { width: 12, height: 12, borderRadius: 6, backgroundColor: theme.com_6 },
});
