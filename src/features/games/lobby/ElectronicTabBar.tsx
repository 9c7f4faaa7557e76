/*
 * Shows a row of tabs in colours fitted to the header's fill, with an underline below the selected
 * one. The strip works with positions and the callers with keys, so the bar translates both ways.
 * It holds no selection of its own: a tap only reports the key, and the mark moves once the parent
 * passes a new selectedTab.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/types';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { themeStyles } from '@/core/themeStyles';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { HEADER_FILL } from '@/theme/ink';

const { tabBarStyle } = themeStyles;
const HEIGHT = 41;
/**
 * Worked out once, when the module loads.
 */
const ACTIVE = inkOn(HEADER_FILL, AppTheme.ACTIVE_COLOR);

interface Props {
  tabs: readonly { title: string; key: Id }[];
  selectedTab: Id;
  /** Also called for the tab that is selected. */
  onSelect: (key: Id) => void;
  /**
   * Applied after the bar's own padding, so it can override it.
   */
  contentStyle?: StyleProp<ViewStyle>;
}

/** Tabs on the header of a page of games. */
export function ElectronicTabBar({ tabs, selectedTab, onSelect, contentStyle }: Props) {
  const select = (at: number) => {
    // A position without a tab is ignored, as the list can shrink when the provider changes.
    const tab = tabs[at];
    if (tab) onSelect(tab.key);
  };
  return (
    <TabStrip
      count={tabs.length}
      index={tabs.findIndex(({ key }) => key === selectedTab)}
      onIndex={select}
      style={styles.bar}
      contentStyle={[styles.tabs, contentStyle]}
      tabStyle={[styles.tab, tabBarStyle.tab]}
      renderTab={(at, isSelected) => (
        <>
          <Text style={[styles.text, tabBarStyle.tabTxt, isSelected && styles.selected]}>
            {tabs[at]?.title}
          </Text>
          {isSelected ? (
            <View style={[styles.underline, tabBarStyle.underlineStyle, styles.underlineInk]} />
          ) : null}
        </>
      )}
    />
  );
}

/**
 * The colours for the selected text and the underline are separate styles because they must come
 * after those of themeStyles to win.
 */
const styles = StyleSheet.create({
  bar: { height: HEIGHT },
  tabs: { paddingHorizontal: 6 },
  tab: { height: HEIGHT, justifyContent: 'center', marginHorizontal: 6 },
  text: { fontSize: 14, color: inkOn(HEADER_FILL, AppTheme.INACTIVE_COLOR) },
  selected: { color: ACTIVE },
  underline: {
    position: 'absolute',
    bottom: 3,
    left: 0,
    right: 0,
    height: 3,
    borderRadius: 3,
  },
  underlineInk: { backgroundColor: inkOn(HEADER_FILL, AppTheme.TAB_UNDERLINE_COLOR) },
});
