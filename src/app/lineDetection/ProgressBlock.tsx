/*
 * Shows how far the search for a line has come, as a text and a thin bar. The bar keeps its full
 * width and slides in from the left under a track that clips it, so that only a transform is
 * animated.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import * as screenMetrics from '@/core/screenMetrics';
import { useNativeDriver } from '@/platform/nativeDriver';
import { AppTheme } from '@/theme/AppTheme';
import { lineCheckStyle } from '@/theme/styles/noticeStyles';

/**
 * Track, bar and the slide's distance must share this width, or the bar would not end flush with
 * the track.
 */
const WIDTH = 260;
/** Made here and not taken from `themeStyles`: those of all later screens would come along. */
const { processTxt } = lineCheckStyle({ theme: AppTheme, ...screenMetrics });
/** Of a gradient so thin a bar shows one colour as well as all. */
const [barColour = '#fff'] = AppTheme.LINECHECKTHEMES ? [AppTheme.LINE_CHECK_PROGRESSBAR_BG].flat() : [];

export function ProgressBlock({ found, progress }: { found: boolean; progress: number }) {
  // Starts at the first `progress` received, so a block mounted halfway doesn't run up from zero.
  // The ref keeps the same value across renders.
  const filled = useRef(new Animated.Value(progress)).current;
  useEffect(() => {
    // A new animation on the same value stops the one still running and goes on from where the bar
    // stands.
    Animated.timing(filled, { toValue: progress, duration: 300, useNativeDriver }).start();
  }, [filled, progress]);
  const text = found ? t('view.local.lineDetection.checkingSuccess') : t('view.local.lineDetection.checking');
  // A progress of 0 puts the bar at -260, out of sight; 0.25 gives -195, which leaves 65 showing;
  // 1 gives 0, a full track.
  const translateX = filled.interpolate({ inputRange: [0, 1], outputRange: [-WIDTH, 0] });
  return (
    <View style={styles.block}>
      <Text style={[styles.text, processTxt]}>{text(AppTheme.APP_NAME)}</Text>
      <View
        style={styles.track}
        role="progressbar"
        aria-label={text(AppTheme.APP_NAME)}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(progress * 100)}
      >
        <Animated.View style={[styles.bar, { transform: [{ translateX }] }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16 },
  text: { fontSize: 14, textAlign: 'center', color: '#fff' },
  track: {
    width: WIDTH,
    height: 4,
    borderRadius: 2.5,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  bar: {
    width: WIDTH,
    height: 4,
    borderRadius: 2.5,
    backgroundColor: barColour,
  },
});
