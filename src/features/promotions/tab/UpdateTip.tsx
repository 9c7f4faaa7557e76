/*
 * Puts a pressable bar across the top of its parent and starts a timer as it mounts. It never
 * hides itself: the parent takes it away in answer to onPress or onGone, and unmounting clears the
 * timer. If it stays mounted after a press, onGone still comes.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { inkOn } from '@/theme/engine/contrast';

/**
 * In milliseconds, counted from mounting; further renders don't prolong it.
 */
const STAYS = 5000;

interface Props {
  onPress: () => void;
  /** Nobody has pressed it. */
  onGone: () => void;
}

/** Lies over the list while the site has promotions that it doesn't show yet. */
export function UpdateTip({ onPress, onGone }: Props) {
  // The effect runs once, so the timer would otherwise hold the onGone of the first render; this
  // way it calls the latest one.
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    const timer = setTimeout(leave, STAYS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <AppPressable style={styles.bar} onPress={onPress} hitSlop={{ top: 7, bottom: 7 }}>
      <Text style={styles.text}>{t('view.local.promotion.promotions.update')}</Text>
      <Image
        source={require('@/images/discount_icon_refresh_white.webp')}
        style={styles.icon}
        tintColor={INK}
      />
    </AppPressable>
  );
}

const INK = inkOn(AppTheme.NOTICE_BG_COLOR, AppTheme.NOTICE_FONT_COLOR);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 2,
    top: 0,
    left: 0,
    right: 0,
    minHeight: 30,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
    backgroundColor: changeOpacity(AppTheme.NOTICE_BG_COLOR, 0.9),
  },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: INK },
  icon: { width: 15, height: 15 },
});
