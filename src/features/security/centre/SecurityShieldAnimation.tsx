/*
 * Stacks five pictures into a shield and turns four of them into place when it mounts. Each layer
 * has an animated progress from 0 to 1, matched to it by index, and the progress is translated
 * into degrees at render time. All turns start together, though some wait out a delay of their
 * own, and they stop if the component unmounts.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { useNativeDriver } from '@/platform/nativeDriver';

const pushed = Easing.in(Easing.cubic);

/** From the back to the front; each but the first turns once when the screen opens. */
const layers = [
  { picture: require('@/images/security/security_dynamic_img1.webp') },
  {
    picture: require('@/images/security/security_dynamic_img2.webp'),
    turn: { rotate: '45deg' },
    timing: { duration: 400, delay: 200, easing: pushed },
  },
  {
    picture: require('@/images/security/security_dynamic_img3.webp'),
    turn: { rotate: '-45deg' },
    timing: { duration: 400, delay: 200, easing: pushed },
  },
  {
    picture: require('@/images/security/security_dynamic_img4.webp'),
    turn: { rotate: '720deg' },
    timing: { duration: 2000, easing: Easing.linear },
  },
  {
    picture: require('@/images/security/security_dynamic_img5.webp'),
    turn: { rotateY: '-360deg' },
    timing: { duration: 1000, delay: 200, easing: pushed },
    size: { width: 55 * UIMacro.WIDTH_PERCENT, height: 60 * UIMacro.WIDTH_PERCENT },
  },
];

/** The shield that stands for the safe account. */
export function SecurityShieldAnimation() {
  // The first layer gets a value too, although it never turns, so that the indexes of values and
  // layers agree.
  const [turns] = useState(() => layers.map(() => new Animated.Value(0)));
  useEffect(() => {
    // Layers without a timing add no movement.
    const movements = layers.flatMap(({ timing }, index) => {
      const turn = turns[index];
      return timing && turn ? [Animated.timing(turn, { toValue: 1, useNativeDriver, ...timing })] : [];
    });
    // Each turn runs to its own end, even if another one is stopped early.
    const all = Animated.parallel(movements, { stopTogether: false });
    all.start();
    return () => all.stop();
  }, [turns]);
  return (
    <View style={styles.area} aria-hidden>
      {layers.map(({ picture, turn, size }, index) => (
        <Animated.Image
          key={picture}
          source={picture}
          style={[styles.layer, size, { transform: transformOf(turn, turns[index]) }]}
          resizeMode="contain"
        />
      ))}
    </View>
  );
}

/**
 * Maps progress to an angle on the layer's axis: with an end of "45deg", a progress of 0.5 gives
 * 22.5 degrees. A layer without a turn gets an empty transform.
 */
function transformOf(turn: { rotate?: string; rotateY?: string } | undefined, progress?: Animated.Value) {
  return Object.entries(turn ?? {}).map(([axis, end]) => ({
    [axis]: progress?.interpolate({ inputRange: [0, 1], outputRange: ['0deg', end] }),
  }));
}

/**
 * Side of the square that the layers share. They are positioned absolutely and centred by the
 * area, so the smaller front picture, whose own size overrides this one, sits in the middle.
 */
const SIZE = 190 * UIMacro.WIDTH_PERCENT;

const styles = StyleSheet.create({
  area: {
    width: SIZE,
    height: SIZE,
    marginTop: 25 * UIMacro.WIDTH_PERCENT,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  layer: { position: 'absolute', width: SIZE, height: SIZE },
});
