/*
 * Turns a stream's status into a small pill: red with an icon for '0', a quieter one for '1'. The
 * statuses are text and are compared strictly.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { theme } from '../theme/infoTheme';

const SOON = '即将开播';

/** Whether an anchor is on air, or soon will be. */
export function LiveBadge({ showStatus }: { showStatus?: string }) {
  if (showStatus === '0') {
    return (
      <View style={[styles.badge, gradientFill(theme.themes_s01, 249)]}>
        <Image source={theme.COMMON_IMG_LIVE_SMALL} style={styles.icon} aria-hidden />
        <Text style={[styles.text, styles.onRed]}>Live</Text>
      </View>
    );
  }
  // Any other status, or none at all, draws nothing, so callers needn't check before they use the
  // badge.
  if (showStatus !== '1') return null;
  return (
    <View style={[styles.badge, styles.soon]}>
      <Text style={styles.text}>{SOON}</Text>
    </View>
  );
}

/**
 * `soon` stands after `badge` in the style list, so its least width of 64 replaces 54.5.
 */
const styles = StyleSheet.create({
  badge: {
    height: 18,
    minWidth: 54.5,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 9,
  },
  icon: { width: 10, height: 10 },
  soon: { minWidth: 64, backgroundColor: theme.themes_s05 },
  text: { fontSize: 11, color: theme.com_6 },
  onRed: { fontWeight: 'bold' },
});
