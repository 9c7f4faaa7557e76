/*
 * Shows a text toast whose arrival depends on its type: a success rises from below while it fades
 * in, the others are there at once and shake sideways. The animated values exist for both kinds,
 * and those that a kind doesn't use stay at rest. The component only arrives; nothing here takes
 * it away.
 */
import { useContext, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { animPresets } from '@/core/animPresets';
import { MOVE, type ToastViewProps } from '@/core/overlay/AppToast';
import { toastLook } from './toastLook';
import { useAnnouncement } from './useAnnouncement';

const FROM_BOTTOM = 110;
const SHAKES = 6;
const arrival = { duration: MOVE, easing: Easing.bezier(0.7, 0.3, 0.3, 0.7) };

interface Props extends ToastViewProps {
  /**
   * Replaces the shared look as a whole: both the bubble and the text style have to be given.
   */
  look?: Pick<typeof toastLook, 'bubble' | 'text'>;
}

/** A message near the bottom. It takes the touches: what it tells of must not be pressed again unread. */
export function TextToast({ type, content, offset, look = toastLook }: Props) {
  useAnnouncement(content);
  const rises = type === 'success';
  const [translateX] = useState(() => new Animated.Value(0));
  // Starting values count at the first render only. A success begins 1000 below its place and
  // transparent, so the effect has to run before it can be seen.
  const [translateY] = useState(() => new Animated.Value(rises ? 1000 : 0));
  const [opacity] = useState(() => new Animated.Value(rises ? 0 : 1));
  // Read from the context itself, so that a toast drawn outside a safe area provider gets 0
  // instead of an error.
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;

  useEffect(() => {
    const movement = rises
      ? Animated.parallel([animPresets.fade(opacity, 1, arrival), animPresets.slide(translateY, 0, arrival)])
      : Animated.loop(animPresets.bounce(translateX, { distance: 2, duration: 0.05 }), {
          iterations: SHAKES,
        });
    movement.start();
    return () => movement.stop();
  }, [rises, opacity, translateX, translateY]);

  // The distances add up: an inset of 34 and an offset of 20 put the bubble 34 + 110 + 20 = 164
  // above the lower edge.
  return (
    <View style={[styles.screen, { paddingBottom: bottom + FROM_BOTTOM + offset }]}>
      <Animated.View style={[look.bubble, { opacity, transform: [{ translateX }, { translateY }] }]}>
        <Text style={look.text} role="alert">
          {content}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
});
