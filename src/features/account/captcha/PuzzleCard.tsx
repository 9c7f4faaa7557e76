/*
 * Draws the white card round a puzzle, with a title, a refresh button and the puzzle itself as
 * children. The card shakes whenever `misses` changes, so the caller only has to count up and
 * never has to reset anything.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { useNativeDriver } from '@/platform/nativeDriver';

interface Props {
  title: ReactNode;
  /** The width of the picture. */
  width: number;
  /** Each further one is another reason to shake. */
  misses: number;
  /**
   * While true, the button is dimmed and can't be pressed, which keeps a second request from
   * starting.
   */
  refreshing: boolean;
  onRefresh: () => void;
  children?: ReactNode;
}

const SHAKE = 400;

/** The frame of every puzzle: what to do, and a way to get another one. */
export function PuzzleCard({ title, width, misses, refreshing, onRefresh, children }: Props) {
  const [shake] = useState(() => new Animated.Value(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a further miss shakes the card again
  useEffect(() => {
    // After a finished shake the value rests at 1, and without this a further one would show no
    // movement. The effect also runs on mount, so the card shakes once as it appears.
    shake.setValue(0);
    const movement = Animated.timing(shake, { toValue: 1, duration: SHAKE, useNativeDriver });
    movement.start();
    // A miss in the middle of a shake ends it before the next begins.
    return () => movement.stop();
  }, [shake, misses]);
  // At 0.15 the card stands 8 points to the left, at 0.3 as far to the right; the swings shrink
  // until it is back at 0.
  const translateX = shake.interpolate({
    inputRange: [0, 0.15, 0.3, 0.45, 0.6, 0.75, 0.9, 1],
    outputRange: [0, -8, 8, -6, 6, -3, 3, 0],
  });
  return (
    <Animated.View style={[styles.card, { width: width + 2 * PADDING, transform: [{ translateX }] }]}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <AppPressable
          onPress={onRefresh}
          disabled={refreshing}
          hitSlop={14}
          style={refreshing && styles.waiting}
          aria-label={t('view.local.common.verifyCode.refresh')}
        >
          <Image source={require('@/images/verifyCode/code_btn_refresh.webp')} style={styles.refresh} />
        </AppPressable>
      </View>
      {children}
    </Animated.View>
  );
}

/**
 * Counted twice in the card's width, so that the picture keeps its own: 295 points make a card of
 * 319.
 */
const PADDING = 12;

const styles = StyleSheet.create({
  card: { alignSelf: 'center', padding: PADDING, borderRadius: 10, backgroundColor: '#ffffff' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  title: { flex: 1, fontSize: 14, lineHeight: 19, color: '#333333' },
  refresh: { width: 17.5, height: 17.5 },
  waiting: { opacity: 0.4 },
});
