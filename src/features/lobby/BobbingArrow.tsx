import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';

const ROUND = 1000;
const PAUSE = 600;
const TIMES = [0, 0.3, 0.4, 0.5, 0.6, 0.65, 0.8, 1];
const OFFSETS = [1, 3, -3, 0, 2, 0, 1, 1];

/** Two arrowheads that hop now and then: there is something to pull up. */
export function BobbingArrow() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const hop = Animated.timing(progress, {
      toValue: 1,
      duration: ROUND,
      easing: Easing.linear,
      useNativeDriver,
    });
    const movement = Animated.loop(Animated.sequence([hop, Animated.delay(PAUSE)]));
    movement.start();
    return () => movement.stop();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: TIMES, outputRange: OFFSETS });
  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <Image source={require('@/images/footer_btn_up.webp')} style={styles.head} />
      <Image source={require('@/images/footer_btn_up.webp')} style={styles.head} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ head: { width: 18, height: 10 } });
