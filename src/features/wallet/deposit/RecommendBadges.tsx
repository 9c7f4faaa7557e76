/*
 * Draws a small thumb in the right-hand corner of whatever it is placed in, at the top or at the
 * bottom depending on the operator.
 */
import { Image, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { operatorHas } from '@/theme/operatorTraits';

/**
 * Asked once at loading, so the place is the same for all badges.
 */
const isLow = operatorHas('lowBadges');

/** Marks what the site recommends, without words: it fits every language. */
export function RecommendBadge() {
  return (
    <View
      style={[styles.corner, isLow ? styles.low : styles.high]}
      aria-label={t('view.local.common.game.recommend')}
    >
      <Image source={require('@/images/wallet/recommend.webp')} style={styles.thumb} />
    </View>
  );
}

/**
 * Rounds only the corner that points into the tag.
 */
const RADIUS = 8;

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    right: 0,
    width: 22,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.SAVING_PROMOTION,
  },
  high: { top: 0, borderBottomLeftRadius: RADIUS },
  low: { bottom: 0, borderTopLeftRadius: RADIUS },
  thumb: { width: 12, height: 12 },
});
