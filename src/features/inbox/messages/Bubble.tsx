/*
 * Draws its children in a box with a small tail that points to the speaker's side. Three layers
 * lie on one another in the order they are written: a turned square, the box over it, and a strip
 * in the fill colour that hides the seam.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { AppTheme } from '@/theme/AppTheme';

/** What somebody said: the member at the left, the site at the right. */
export function Bubble({ side, children }: { side: 'left' | 'right'; children: ReactNode }) {
  return (
    <View style={side === 'right' && styles.right}>
      <ShadowBoxView style={[styles.tail, side === 'left' ? styles.tailLeft : styles.tailRight]} />
      <ShadowBoxView style={styles.bubble}>{children}</ShadowBoxView>
      <View style={[styles.joint, side === 'left' ? styles.jointLeft : styles.jointRight]} />
    </View>
  );
}

const border = AppTheme.INBOX_DETAIL_BORDER;
/**
 * A theme with a border colour gets a line; without one a soft shadow marks the edge instead.
 */
const edge = border ? { borderWidth: 1, borderColor: border } : { shadowOpacity: 0.08, shadowRadius: 8 };
const fill = { backgroundColor: AppTheme.SECTION_COLOR };

/**
 * The numbers hang together. The box starts 8 in; the tail's centre lies at 4 + 9.5 = 13.5 and its
 * half diagonal is about 13.4, so the tip just reaches the outer edge. The joint is centred on the
 * same height: 13 + 9.5 = 15 + 7.5 = 22.5.
 */
const styles = StyleSheet.create({
  right: { alignItems: 'flex-end' },
  bubble: { width: 250, marginHorizontal: 8, padding: 14, borderRadius: 5, ...fill, ...edge },
  tail: {
    position: 'absolute',
    top: 13,
    width: 19,
    height: 19,
    transform: [{ rotate: '45deg' }],
    ...fill,
    ...edge,
  },
  tailLeft: { left: 4 },
  tailRight: { right: 4 },
  // The bubble's edge must not run between it and its tail.
  joint: { position: 'absolute', top: 15, width: 4, height: 15, ...fill },
  jointLeft: { left: 8 },
  jointRight: { right: 8 },
});
