import { Animated, Image, StyleSheet } from 'react-native';
import { useHops } from './useHops';

/** Two arrowheads that hop now and then: there is something to pull up. */
export function BobbingArrow() {
  return (
    <Animated.View {...useHops()}>
      <Image source={require('@/images/footer_btn_up.webp')} style={styles.head} />
      <Image source={require('@/images/footer_btn_up.webp')} style={styles.head} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ head: { width: 18, height: 10 } });
