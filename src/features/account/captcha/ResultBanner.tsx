/*
 * Shows the result of a check as a green or red bar that fades out by itself.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { useNativeDriver } from '@/platform/nativeDriver';

const FADE = 4500;

/** Lies over the picture's lower edge and says how the check ended. */
export function ResultBanner({ passed, refusal }: { passed: boolean; refusal: string }) {
  const [opacity] = useState(() => new Animated.Value(1));
  // The fade runs once for each mount, as `opacity` never changes. To show another result at full
  // strength the parent has to mount a new banner, which both puzzles do by using the result as
  // its key.
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 0, duration: FADE, useNativeDriver });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return (
    <Animated.View style={[styles.bar, { opacity }, passed ? styles.passed : styles.refused]} role="status">
      <Text style={styles.text} numberOfLines={1}>
        {passed ? t('view.local.common.verifyCode.verifySuccess') : refusal}
      </Text>
    </Animated.View>
  );
}

/**
 * `pointerEvents: 'none'` matters after the fade too: the bar stays mounted at opacity 0, and
 * touches must still reach the picture.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -1,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    pointerEvents: 'none',
  },
  passed: { backgroundColor: '#14804a' },
  refused: { backgroundColor: '#c8323c' },
  text: { fontSize: 13, color: '#ffffff' },
});
