import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { TabRoutes } from '@/core/navigation/openTab';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { solidColour } from '@/theme/colour';
import { readable } from '@/theme/engine/contrast';
import type { Colour } from '@/theme/themeValues';
import { tabs } from './tabs';

const { WIDTH_PERCENT } = UIMacro;
const isSmall = AppTheme.TABBAR_FONT_SIZE === 9;

const onBar = (colour: Colour) => readable(colour, solidColour(AppTheme.TABBAR_BG_COLOR));
const CHOSEN = onBar(AppTheme.COLOR_3);
const RESTING = onBar(AppTheme.COLOR_6);
const SPECIAL = AppTheme.SPECIAL_ROUTE_FONT_COLOR && onBar(AppTheme.SPECIAL_ROUTE_FONT_COLOR);

interface Props {
  name: keyof TabRoutes;
  isSelected: boolean;
  showSquare: boolean;
  onPress: () => void;
  /** What waits behind the tab. */
  children: ReactNode;
}

/** One tab in the bar. */
export function TabButton({ name, isSelected, showSquare, onPress, children }: Props) {
  const { label, icons } = tabs[name];
  const [resting, chosen] = icons(showSquare);
  const tint = isSelected ? CHOSEN : RESTING;
  const ownTint = name === AppTheme.SPECIAL_ROUTE_NAME ? SPECIAL : undefined;
  return (
    <Pressable
      style={styles.tab}
      onPress={onPress}
      android_ripple={{ color: solidColour(AppTheme.OUTSTAND_FONT_COLOR), radius: 50, borderless: true }}
      role="tab"
      aria-selected={isSelected}
    >
      <View style={[styles.column, AppTheme.SPECIALSTYLE]}>
        {/* The pictures have colours of their own, which only some themes share. */}
        <Image
          source={isSelected ? chosen : resting}
          style={[styles.icon, { tintColor: tint }]}
          resizeMode="contain"
        />
        <Text style={[styles.label, { color: ownTint || tint }]} numberOfLines={1}>
          {label(showSquare)}
        </Text>
        {children}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    height: AppTheme.TABBAR_HEIGHT * WIDTH_PERCENT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  column: { alignItems: 'center' },
  icon: { width: 18, height: 18 },
  label: {
    fontSize: AppTheme.TABBAR_FONT_SIZE,
    marginTop: isSmall ? 5 * WIDTH_PERCENT : 2,
    // A line is cut off at its edges: tails such as those of "g" need their room on narrow phones too.
    lineHeight: Math.max((isSmall ? 12 : 16) * WIDTH_PERCENT, AppTheme.TABBAR_FONT_SIZE * 1.4),
  },
});
