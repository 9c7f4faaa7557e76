import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { latestWins } from '@/core/latestWins';
import type { TabRoutes } from '@/core/navigation/openTab';
import { device } from '@/platform/device';
import { CoveredContext } from '@/platform/topLayer/CoveredContext';
import { AppTheme } from '@/theme/AppTheme';
import { solidColour } from '@/theme/colour';
import { pressTab } from './pressTab';
import { IndexPageContainer } from './shellContainers';
import { TabButton } from './TabButton';
import { TabMark } from './TabMark';
import { tabNames } from './tabs';

/** Android lays the keyboard over the page's foot, where the bar would stand in the way. */
function useKeyboard(): boolean {
  const [isUp, setUp] = useState(false);
  useEffect(() => {
    if (device.platform !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setUp(true)),
      Keyboard.addListener('keyboardDidHide', () => setUp(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isUp;
}

/**
 * Switches that the start did without would move the tabs under a finger, or take away the one that the member is on.
 * What they say of the tabs waits until something has covered the bar.
 */
function useLateSwitches(initialized: boolean, tab: keyof TabRoutes | undefined): boolean {
  const isBelow = use(CoveredContext);
  const isCovered = !useIsFocused() || isBelow;
  const [isLate, setLate] = useState(!initialized);
  if (isLate && initialized && isCovered && tab !== 'customerService') setLate(false);
  return isLate && initialized;
}

type Props = ScreenProps<typeof IndexPageContainer, BottomTabBarProps>;

function TabBarView({ store: { state, navigation }, redux }: Props) {
  const insets = useSafeAreaInsets();
  const { initialized } = redux.config;
  const isLate = useLateSwitches(initialized, tabNames[state.index]);
  const showSquare = Boolean(redux.config.showSquare) && !isLate;
  const [pressed] = useState(latestWins);
  const [selected, setSelected] = useState(state.index);
  useEffect(() => setSelected(state.index), [state.index]);
  useEffect(
    () =>
      appEvents.on('appTabbar', (tab) => {
        const index = typeof tab === 'number' ? tab : tabNames.indexOf(tab as keyof TabRoutes);
        if (index >= 0) setSelected(index);
      }),
    [],
  );

  const press = async (name: keyof TabRoutes) => {
    // A site that is slow to say where its customer service is must not pull the member back there.
    if (!(await pressTab(name, pressed()))) return;
    setSelected(tabNames.indexOf(name));
    const isShown = state.routes[state.index]?.name === name;
    if (name === 'promotion') navigation.navigate(name, { hasHeader: false });
    else if (!isShown) navigation.navigate(name, name === 'saving' ? { page: 0 } : undefined);
  };

  if (useKeyboard()) return null;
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
          >
            <TabMark name={name} {...redux} />
          </TabButton>
        ),
      )}
    </View>
  );
}

/** The bar at the bottom. Its mark follows the tab that shows, and whoever moves it with `appTabbar`. */
export const MainTabBar = IndexPageContainer(TabBarView);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: AppTheme.DARKCOLOR ? 0 : 0.5,
    borderColor: AppTheme.APP_LINE_COLOR,
    backgroundColor: solidColour(AppTheme.TABBAR_BG_COLOR),
  },
});
