/*
 * Shows a tip at the top of the screen. A money tip carries a picture and fades in and out by its
 * own animation, timed by `duration`; other types are opaque from the first render and skip the
 * effect. Fading out only makes the tip invisible, it doesn't unmount it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { animPresets } from '@/core/animPresets';
import { MOVE, type ToastViewProps } from '@/core/overlay/AppToast';
import { AnimatedPicture } from '@/platform/animatedPicture';
import { toastLook } from './toastLook';
import { useAnnouncement } from './useAnnouncement';

/** What comes by itself stands under the page header and leaves the page usable. */
export function TopTip({ type, content, duration, offset }: ToastViewProps) {
  useAnnouncement(content);
  const isMoney = type === 'money';
  const [opacity] = useState(() => new Animated.Value(isMoney ? 0 : 1));

  useEffect(() => {
    if (!isMoney) return;
    // `duration` is in seconds, the delay in milliseconds and counted from the end of the first
    // fade. With 3, the second fade starts at MOVE + (3000 - MOVE) = 3000 ms and ends MOVE later.
    const movement = Animated.sequence([
      animPresets.fade(opacity, 1, { duration: MOVE }),
      animPresets.fade(opacity, 0, { duration: MOVE, delay: duration * 1000 - MOVE }),
    ]);
    movement.start();
    return () => movement.stop();
  }, [isMoney, opacity, duration]);

  // The row sits at the lower end of a box as high as `offset`, so `offset` sets where the tip's
  // lower edge is, not its upper one.
  return (
    <View style={[styles.place, { height: offset }]} pointerEvents="none">
      <Animated.View style={[toastLook.bubble, styles.row, { opacity }]}>
        {isMoney && (
          <AnimatedPicture
            source={require('@/images/lottie/BalanceChange/images/deposit_icon_moneybag.webp')}
            size={50}
          />
        )}
        <Text style={toastLook.text} role="alert">
          {content}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
