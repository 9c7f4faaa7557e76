/*
 * Draws the tab bar and turns presses into navigation. A press goes through `pressTab` first, and
 * only its yes moves the mark and the navigator. The mark is local state apart from the
 * navigator's index: it is copied from that index whenever the index changes, and `appTabbar`
 * events or presses may set it in between. Store values decide which tabs, labels, icons and
 * badges appear, while the theme gives colours and sizes.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { Image, Keyboard, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appEvents } from '@/core/events';
import { useLanguage } from '@/core/i18n/useLanguage';
import { latestWins } from '@/core/latestWins';
import type { TabRoutes } from '@/core/navigation/openTab';
import { UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { device } from '@/platform/device';
import { useAppSelector } from '@/store/hooks';
import { AppTheme } from '@/theme/AppTheme';
import { pressTab } from './pressTab';
import { tabNames, tabs } from './tabs';

const { WIDTH_PERCENT } = UIMacro;
/**
 * The smallest label size goes with a tighter line, 12 in place of 16, and a scaled top margin.
 */
const isSmall = AppTheme.TABBAR_FONT_SIZE === 9;

/** Android lays the keyboard over the page's foot, where the bar would stand in the way. */
function useKeyboard(): boolean {
  const [isUp, setUp] = useState(false);
  useEffect(() => {
    if (device.platform !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setUp(true)),
      Keyboard.addListener('keyboardDidHide', () => setUp(false)),
    ];
    // Without the removal, the listeners would go on setting state after the bar is gone.
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isUp;
}

/** The bar at the bottom. Its mark follows the tab that shows, and whoever moves it with `appTabbar`. */
export function MainTabBar({ state, navigation }: BottomTabBarProps) {
  useLanguage();
  const insets = useSafeAreaInsets();
  const showSquare = useAppSelector(({ config }) => Boolean(config.showSquare));
  const [pressed] = useState(latestWins);
  const [selected, setSelected] = useState(state.index);
  // Runs only when the index changes, so a mark set by an event stays until the navigator really
  // moves or another press or event comes.
  useEffect(() => setSelected(state.index), [state.index]);
  useEffect(
    () =>
      appEvents.on('appTabbar', (tab) => {
        // A number is taken as the position itself, a name is looked up. An unknown name gives -1
        // and leaves the mark where it is.
        const index = typeof tab === 'number' ? tab : tabNames.indexOf(tab as keyof TabRoutes);
        if (index >= 0) setSelected(index);
      }),
    [],
  );

  const press = async (name: keyof TabRoutes) => {
    // A site that is slow to say where its customer service is must not pull the member back there.
    if (!(await pressTab(name, pressed()))) return;
    // The effect above can't be relied on here: if an event moved the mark away from the tab that
    // shows, pressing that tab leaves `state.index` unchanged.
    setSelected(tabNames.indexOf(name));
    // Pressing the shown tab navigates nowhere, except for promotion, which is given its
    // `hasHeader` parameter on each press. Saving starts on page 0 when it is entered.
    const isShown = state.routes[state.index]?.name === name;
    if (name === 'promotion') navigation.navigate(name, { hasHeader: false });
    else if (!isShown) navigation.navigate(name, name === 'saving' ? { page: 0 } : undefined);
  };

  // The early return has to stay below the other hooks, since React needs the same hooks in the
  // same order on each render.
  if (useKeyboard()) return null;
  // The hidden tab is skipped while mapping, not filtered out beforehand, so `index` keeps
  // matching the positions in `tabNames` that `selected` holds.
  const hidden = showSquare ? 'customerService' : 'info';
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom }]} role="tablist">
      {tabNames.map((name, index) =>
        name === hidden ? null : (
          <TabButton
            key={name}
            name={name}
            isSelected={index === selected}
            showSquare={showSquare}
            onPress={() => void press(name)}
          />
        ),
      )}
    </View>
  );
}

interface TabButtonProps {
  name: keyof TabRoutes;
  isSelected: boolean;
  showSquare: boolean;
  onPress: () => void;
}

function TabButton({ name, isSelected, showSquare, onPress }: TabButtonProps) {
  const { label, icons } = tabs[name];
  const [resting, chosen] = icons(showSquare);
  const tint = isSelected ? AppTheme.COLOR_3 : AppTheme.COLOR_6;
  // Colours the label only; the icon keeps the ordinary tint. An empty theme colour falls back to
  // that tint as well.
  const ownTint = name === AppTheme.SPECIAL_ROUTE_NAME ? AppTheme.SPECIAL_ROUTE_FONT_COLOR : undefined;
  return (
    <Pressable
      style={styles.tab}
      onPress={onPress}
      android_ripple={{
        color: String([AppTheme.OUTSTAND_FONT_COLOR].flat()[0]),
        radius: 50,
        borderless: true,
      }}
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
        <Marks name={name} />
      </View>
    </Pressable>
  );
}

/** What waits behind a tab: a new promotion, or something in the member area. */
function Marks({ name }: { name: keyof TabRoutes }) {
  const isNew = useAppSelector(({ promotion }) => promotion.globalIsNew);
  // The point alone isn't enough: a visitor gets no dot.
  const isWaiting = useAppSelector(({ promotion, user }) => promotion.globalIsPoint && user.isLogin);
  if (name === 'promotion' && isNew) {
    return (
      <Image
        source={require('@/images/tabBar/icon_new.webp')}
        style={[styles.newMark, clearOfIcon(themeStyles.newBubbleStyle.tabBarBubbleStyle, -20)]}
      />
    );
  }
  if (name === 'mine' && isWaiting)
    return <View style={[styles.dot, clearOfIcon(themeStyles.newBubbleStyle.mineDotStyle, 0)]} />;
  return null;
}

/** Some themes reckon with wider tabs: their marks would lie on the icon. */
function clearOfIcon(place: ViewStyle | undefined, right: number): object | undefined {
  // A smaller `right` lies further out. With a limit of -20, a theme's -10 becomes -20 and -30
  // stays. A place without a numeric `right` passes unchanged, so the base style's own value
  // holds.
  return typeof place?.right === 'number' ? { ...place, right: Math.min(place.right, right) } : place;
}

/**
 * The theme may give one colour or a list; `flat` makes a list of either, and the bar takes the
 * first.
 */
const fill = [AppTheme.TABBAR_BG_COLOR].flat();

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: AppTheme.DARKCOLOR ? 0 : 0.5,
    borderColor: AppTheme.APP_LINE_COLOR,
    backgroundColor: fill[0],
  },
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
    lineHeight: (isSmall ? 12 : 16) * WIDTH_PERCENT,
  },
  newMark: { position: 'absolute', top: 2, right: -24, width: 24, height: 12 },
  dot: {
    position: 'absolute',
    top: 4,
    right: -8,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#FF4D4D',
  },
});
