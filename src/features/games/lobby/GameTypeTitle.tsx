/*
 * Shows the provider's name with an arrow that turns over when the list of providers opens. The
 * parent owns the open state: a press only reports the opposite value, and the arrow moves once
 * that value comes back as a prop.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { useNativeDriver } from '@/platform/nativeDriver';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from './lobbyLook';

interface Props {
  /**
   * When it is empty, the button is labelled with the text for all games, while the visible title
   * stays blank.
   */
  name: string;
  open: boolean;
  onOpen: (open: boolean) => void;
}

/** Names the provider whose games show, and opens the list of the others. */
export function GameTypeTitle({ name, open, onOpen }: Props) {
  // The initializer makes one value for the component's life, already at the end that fits open,
  // so the arrow doesn't turn on first showing.
  const [turn] = useState(() => new Animated.Value(open ? 1 : 0));
  useEffect(() => {
    Animated.timing(turn, { toValue: open ? 1 : 0, duration: 200, useNativeDriver }).start();
  }, [turn, open]);
  // Halfway through the 200 ms range of values, 0.5 gives 90 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <AppPressable
      style={styles.box}
      onPress={() => onOpen(!open)}
      aria-label={name || t('view.local.game.allGames')}
      aria-expanded={open}
    >
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <Animated.Image
        source={require('@/images/subpage/help_icon_down_white.webp')}
        style={[styles.arrow, { transform: [{ rotate }] }]}
        resizeMode="contain"
        tintColor={HEADER_INK}
      />
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    maxWidth: 180,
    height: 33,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: AppTheme.ELECTRONIC_LINE_COLOR,
    borderRadius: 17,
  },
  name: { flexShrink: 1, fontSize: 18, color: HEADER_INK },
  arrow: { width: 12, height: 12 },
});
