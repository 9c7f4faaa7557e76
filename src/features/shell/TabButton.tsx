import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { TabRoutes } from '@/core/navigation/openTab';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { solidColour } from '@/theme/colour';
import { readable, toldApart } from '@/theme/engine/contrast';
import { tabs } from './tabs';

const { WIDTH_PERCENT } = UIMacro;
const isSmall = AppTheme.TABBAR_FONT_SIZE === 9;

const BAR = solidColour(AppTheme.TABBAR_BG_COLOR);
const [CHOSEN, RESTING] = toldApart(AppTheme.COLOR_3, AppTheme.COLOR_6, BAR);
const SPECIAL = AppTheme.SPECIAL_ROUTE_FONT_COLOR && readable(AppTheme.SPECIAL_ROUTE_FONT_COLOR, BAR);
const ICON = AppTheme.TABBAR_ICON_SIZE * WIDTH_PERCENT;

/** Of five tabs. */
const ROOM = UIMacro.SCREEN_WIDTH / 5 - 4;
const SMALL = 9;

/** Whether a label needs two lines: "カスタマーサービス" would lie on its neighbours. Letters are half as wide as signs. */
const isLong = (label: string) =>
  label.replace(/[ -\u1fff]{2}/g, ' ').length * AppTheme.TABBAR_FONT_SIZE > ROOM;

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
  const text = label(showSquare);
  const isBroken = isLong(text);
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
        <View style={styles.icon}>
          <Image
            source={isSelected ? chosen : resting}
            style={[styles.picture, { tintColor: tint }]}
            resizeMode="contain"
          />
          {children}
        </View>
        <Text
          style={[styles.label, isBroken && styles.broken, { color: ownTint || tint }]}
          numberOfLines={isBroken ? 2 : 1}
        >
          {text}
        </Text>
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
  column: { maxWidth: '100%', maxHeight: '100%', alignItems: 'center' },
  // Gives way where the label takes two lines. What waits behind the tab is marked beside it, over the label.
  icon: { width: ICON, height: ICON, flexShrink: 1, zIndex: 1 },
  picture: { width: '100%', height: '100%' },
  broken: { marginTop: 1, fontSize: SMALL, lineHeight: SMALL * 1.2, textAlign: 'center' },
  label: {
    fontSize: AppTheme.TABBAR_FONT_SIZE,
    marginTop: isSmall ? 5 * WIDTH_PERCENT : 2,
    // A line is cut off at its edges: tails such as those of "g" need their room on narrow phones too.
    lineHeight: Math.max((isSmall ? 12 : 16) * WIDTH_PERCENT, AppTheme.TABBAR_FONT_SIZE * 1.4),
  },
});
