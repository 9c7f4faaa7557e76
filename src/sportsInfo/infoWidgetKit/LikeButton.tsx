/*
 * Draws a thumb with a count and leaves the rest to its parent: it keeps no state, so a tap
 * changes nothing here until new props come.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { numberToK } from '../infoUtils/numberToK';
import { theme } from '../theme/infoTheme';

interface Props {
  isLiked: boolean;
  count?: number | string;
  onPress: () => void;
}

/**
 * A missing count reads as 0. The slop of 10 on each side makes the smallest button, 24 by 24,
 * answer taps over 44 by 44.
 */
export const LikeButton = ({ isLiked, count, onPress }: Props) => (
  <AppPressable style={styles.button} onPress={onPress} hitSlop={10} aria-pressed={isLiked}>
    <Image
      source={isLiked ? theme.COMMON_IMG_GOOD02 : theme.COMMON_IMG_GOOD01}
      style={styles.icon}
      aria-hidden
    />
    <Text style={[styles.count, isLiked && styles.liked]}>{numberToK(count ?? 0)}</Text>
  </AppPressable>
);

const styles = StyleSheet.create({
  button: { minWidth: 24, minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 13, height: 13 },
  count: { fontSize: 12, color: theme.themes_8 },
  liked: { color: theme.themes_1 },
});
